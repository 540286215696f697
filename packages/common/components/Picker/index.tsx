/*
 * Shows a text that opens a `Panel` in a transparent window and remembers by column where the
 * drums were left. A press copies the remembered indices into state, which both opens the window
 * and tells the panel where to start. Rests and confirms update the memory on their way to the
 * caller, and every way of closing runs through `close`.
 */
import {cs, wheelPickerStyles as defaults} from '@tamo/common/styles'
import {entriesIn} from '@tamo/theme/entries'
import {Backdrop, ModalWindow} from '@tamo/theme/floating'
import {useRef, useState} from 'react'
import {type StyleProp, Text, type TextStyle, TouchableOpacity, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Panel} from './Panel'
import type {PickerItemProps} from './types'

type PickerProps<Value> = PickerItemProps<Value> & {
  /** The trigger's text, whatever has been chosen. */
  placeholder?: string
  inputStyle?: StyleProp<TextStyle>
  titleStyle?: StyleProp<TextStyle>
}

/** The panel alone, for a caller that places it and takes it away on `onClose`. */
export const PickerItem = <Value,>(props: PickerItemProps<Value>) => <Panel {...props} />

/** A text that opens columns of drums. Without a `value` they open where they were left. */
export function Picker<Value>({placeholder, inputStyle, ...panel}: PickerProps<Value>) {
  const {bottom} = useSafeAreaInsets()
  // A ref, since a drum that comes to rest needs no new draw here.
  const left = useRef<number[]>([])
  // Undefined means closed. The first opening sets an empty array, which still counts as open and
  // starts each column without a `value` at row 0.
  const [startAt, setStartAt] = useState<number[]>()
  const close = () => {
    setStartAt(undefined)
    panel.onClose?.()
  }

  return (
    <>
      <TouchableOpacity activeOpacity={0.8} accessibilityRole="button" onPress={() => setStartAt([...left.current])}>
        <Text style={inputStyle}>{placeholder}</Text>
      </TouchableOpacity>
      <ModalWindow transparent animationType="none" visible={Boolean(startAt)} onRequestClose={close}>
        <View style={defaults.ContainerOuter_Style}>
          <View style={cs.f1}>
            <Backdrop color="transparent" onPress={close} />
          </View>
          <Panel
            {...panel}
            startAt={startAt}
            withTitles={entriesIn(panel.items.columns).some(column => column.title)}
            containerStyle={[{paddingBottom: bottom}, panel.containerStyle]}
            onChange={(value, index, row, column) => {
              // Noted at each rest, so a picker that is closed without a confirm also opens again
              // where its drums stood.
              left.current[column] = index
              panel.onChange?.(value, index, row, column)
            }}
            onConfirm={chosen => {
              // A copy, because the caller receives the same array and may change it.
              left.current = [...chosen[1]]
              panel.onConfirm?.(chosen)
            }}
            onClose={close}
          />
        </View>
      </ModalWindow>
    </>
  )
}
Picker.displayName = 'Picker'
