import {IconArrowRightNew} from '@tamo/common/assets/icons'
import {colors} from '@tamo/theme/constants'
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {type BoundProps, PickerRow} from '../../blocks/PickerRow'
import type {useBoundField} from '../../blocks/useBoundField'

export type DateFieldProps = BoundProps & {
  placeholder?: string
  /** Told what was confirmed, not of a clearing. */
  onSelect?: (date: string) => void
  /** No inset at the sides, and the newer arrow. */
  newStyle?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

type DateRowProps = DateFieldProps & {bound: ReturnType<typeof useBoundField>; text: string; onOpen: () => void}

/** The row of a day, a month or a year. */
export function DateRow({bound, text, onOpen, editable, placeholder, newStyle, style, textStyle}: DateRowProps) {
  return (
    <PickerRow
      text={text}
      invalid={bound.fieldState.invalid}
      editable={editable}
      placeholder={placeholder}
      onOpen={onOpen}
      onClear={() => bound.field.onChange('')}
      clearGap={newStyle ? 4 : 0}
      arrow={newStyle ? <IconArrowRightNew size={16} color={colors.placeholderGrey} /> : undefined}
      style={[!newStyle && styles.inset, style]}
      textStyle={textStyle}
    />
  )
}

const styles = StyleSheet.create({inset: {paddingHorizontal: 2}})
