/*
 * Binds the shared `Input` to a field of the surrounding form. `useBoundField` supplies the value,
 * the handlers and the error, from which the text, the colours and the placeholder are worked out.
 * Typing and blur go to the form first and then to the caller, whose callbacks can thus rely on
 * the form having been told.
 */
import {colors} from '@tamo/theme/constants'
import {useImperativeHandle, useRef} from 'react'
import type {UseControllerProps} from 'react-hook-form'
import {type ColorValue, StyleSheet, type TextInput, type TextInputProps} from 'react-native'
import {useBoundField} from '../../blocks/useBoundField'
import {Input, type InputProps} from '../Input'
import {useScrollEnabled} from './useScrollEnabled'

export type TextFieldProps = Omit<InputProps, 'onChange'> & {
  /** The field of the form around it. */
  name: string
  rules?: UseControllerProps['rules']
  /** False hides the value, which then can't be changed either. */
  auth?: boolean
  disabled?: boolean
  textColor?: ColorValue
  /** What is shown of the value. */
  textOfValue?: (value: unknown) => string
  /** No inset on the left. */
  newStyle?: boolean
  /** Win over the other props of the input, but not over the field's own. */
  fieldProps?: TextInputProps
  onChange?: (text: string) => void
}

export function TextField({
  name,
  rules,
  auth = true,
  disabled = false,
  placeholder,
  textColor = colors.black,
  textOfValue = value => String(value ?? ''),
  inputStyle,
  newStyle = false,
  fieldProps,
  onChange,
  onChangeText,
  onBlur,
  ref,
  ...rest
}: TextFieldProps) {
  const {field, fieldState} = useBoundField(name, rules)
  // Merged before use, so that `useScrollEnabled` and `editable` also see what `fieldProps`
  // overrides.
  const props = {...rest, ...fieldProps}
  const scrollEnabled = useScrollEnabled(props)
  const input = useRef<TextInput | null>(null)
  // The form and the caller both need the one node: the callback ref below fills `input` and tells
  // the form, and this passes the node on to the caller's `ref`.
  useImperativeHandle(ref, () => input.current as TextInput)

  const text = textOfValue(field.value)
  const editable = Boolean(auth) && !disabled && props.editable !== false
  // An error wins over both colours, even in a disabled field.
  const hintColor = disabled ? colors.textGrey : colors.placeholderGrey
  return (
    <Input
      tabIndex={editable ? undefined : -1}
      aria-invalid={Boolean(fieldState.error)}
      {...props}
      ref={node => {
        input.current = node
        field.ref(node)
      }}
      value={auth ? text : '***'}
      editable={editable}
      placeholder={disabled && !text ? '无' : placeholder || '请输入'}
      placeholderTextColor={fieldState.error ? colors.danger : hintColor}
      inputStyle={[!newStyle && styles.inset, {color: disabled ? colors.textGrey : textColor}, inputStyle]}
      scrollEnabled={scrollEnabled}
      selectTextOnFocus={editable}
      onChangeText={typed => {
        field.onChange(typed)
        onChange?.(typed)
        onChangeText?.(typed)
      }}
      onBlur={event => {
        field.onBlur()
        onBlur?.(event)
      }}
    />
  )
}

const styles = StyleSheet.create({inset: {paddingLeft: 10}})
