import type {GivenList} from '@tamo/theme/entries'
import type {ReactNode} from 'react'
import type {ColorValue, StyleProp, TextStyle, ViewStyle} from 'react-native'

export type PickerRow<Value> = {label: string; value: Value}

type PickerColumn<Value> = {
  items: GivenList<PickerRow<Value>>
  style?: StyleProp<ViewStyle>
  /** `Picker` only. */
  title?: string
  titleStyle?: StyleProp<TextStyle>
}

/** By column; one without rows has neither a value nor a row. */
export type Chosen<Value> = [values: (Value | undefined)[], indices: number[], rows: (PickerRow<Value> | undefined)[]]

export type PickerItemProps<Value> = {
  items: {columns: GivenList<PickerColumn<Value>>}
  /** By column, the value of the row that it starts at. */
  value?: readonly (Value | undefined)[] | null
  /** A column has come to rest. */
  onChange?: (value: Value, index: number, row: PickerRow<Value>, column: number) => void
  onConfirm?: (chosen: Chosen<Value>) => void
  /** The panel has slid into place. */
  onShow?: () => void
  /** Also after a confirm. */
  onClose?: () => void
  /** In the place of the header. */
  head?: ReactNode | (() => ReactNode)
  /** In the place of a row's label. */
  item?: ReactNode | ((row: PickerRow<Value>) => ReactNode)
  /** Its `height` is the height of a row. */
  itemStyle?: StyleProp<ViewStyle>
  itemTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  headStyle?: StyleProp<ViewStyle>
  closeText?: string
  closeTextStyle?: StyleProp<TextStyle>
  confirmText?: string
  confirmTextStyle?: StyleProp<TextStyle>
  splitColor?: ColorValue
  focusBoxBorderColor?: ColorValue
}
