import {leastHeight} from '@tamo/phone/react-native/leastHeight'
import {colors, normalize} from '@tamo/theme/foundation'
import {type ReactNode, type Ref, use, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, TextInput, type TextInputProps, TouchableOpacity, View} from 'react-native'
import {FieldName} from '../field-name'
import {useFollow, useHeld} from '../held'
import {TamoIconfont} from '../iconfont'
import {coverStringAndNodeToNode} from '../text'

export type TextFieldProps = Omit<TextInputProps, 'onChange' | 'value' | 'defaultValue'> & {
  ref?: Ref<TextInput>
  value?: string | null
  defaultValue?: string | null
  /** The new text, as `onChangeText` gets it. */
  onChange?: (text: string) => void
  clearable?: boolean
  /** When the clear control shows; always only where there is text. */
  clearTrigger?: 'while-editing' | 'always'
  prefix?: ReactNode
  suffix?: ReactNode
}

/** A borderless text input with room for something before and after it. */
export function TextField({
  ref,
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  clearable = false,
  clearTrigger = 'while-editing',
  prefix,
  suffix,
  style,
  value,
  defaultValue,
  ...props
}: TextFieldProps) {
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current as TextInput)
  const name = use(FieldName)
  const [focused, setFocused] = useState(false)
  const [typed, setTyped] = useHeld(defaultValue ?? '')
  // A form that is reset hands back nothing.
  useFollow(value, () => setTyped(''))
  // A form may hold a number, which a phone's input doesn't show.
  const text = String(value ?? typed)

  const change = (next: string) => {
    setTyped(next)
    onChange?.(next)
    onChangeText?.(next)
  }
  const clear = () => {
    change('')
    // A mouse takes the focus with it.
    if (focused) setTimeout(() => input.current?.focus())
  }
  const canClear = clearable && text !== '' && props.editable !== false && (focused || clearTrigger === 'always')
  const {height, minHeight} = StyleSheet.flatten(style) ?? {}
  const least = leastHeight(props.multiline ? minHeight : undefined)

  return (
    <View {...least} style={[styles.frame, props.multiline && styles.top, least.style]}>
      {coverStringAndNodeToNode(prefix)}
      <TextInput
        placeholderTextColor={colors.placeholderGrey}
        accessibilityLabel={name}
        {...props}
        ref={input}
        value={text}
        onChangeText={change}
        onFocus={event => {
          setFocused(true)
          onFocus?.(event)
        }}
        onBlur={event => {
          setFocused(false)
          onBlur?.(event)
        }}
        style={[styles.input, (props.multiline || height !== undefined) && styles.yielding, style]}
      />
      {canClear ? (
        // As soon as it is touched: lifting the finger comes after the field has lost its focus.
        <TouchableOpacity
          delayPressIn={0}
          onPressIn={clear}
          hitSlop={10}
          style={[styles.clear, suffix ? styles.beforeSuffix : null]}
          accessibilityRole="button"
          accessibilityLabel="清除"
        >
          <TamoIconfont name="qingchu" size={16} color={colors.placeholderGrey} />
        </TouchableOpacity>
      ) : null}
      {coverStringAndNodeToNode(suffix)}
    </View>
  )
}

const styles = StyleSheet.create({
  // Takes what the row leaves, and the full width of a column.
  frame: {flexDirection: 'row', alignItems: 'center', width: '100%', flexShrink: 1, minWidth: 0},
  top: {alignItems: 'flex-start'},
  input: {flex: 1, minWidth: 0, padding: 0, marginRight: normalize(4)},
  // A low sheet squashes the frame. A single line without a height needs none of this: only its padding overlaps.
  yielding: {maxHeight: '100%'},
  // Room for the touches beside it, which are meant for neither the text nor the suffix.
  clear: {marginLeft: 6},
  beforeSuffix: {marginRight: 10},
})
