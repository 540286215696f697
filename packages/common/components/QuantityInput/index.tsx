import {useTyped} from '@tamo/tamo/held'
import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import {Input, type InputProps} from '../Input'
import {XText} from '../XText'
import {type Reporting, reportOf} from './reportOf'

type Quantity = string | number | null

type QuantityInputProps = Omit<InputProps, 'value'> &
  Reporting & {
    /** Binds nothing: a form around is left alone. */
    name?: string
    value?: Quantity
    /** Reports on every key, not only on leaving: on phones, a press on a button doesn't leave the field. */
    changeImme?: boolean
    /** With `changeImme`, gets what is typed in the place of those reports. */
    onChangeTextImme?: (text: string) => void
    isFocus?: boolean
    disabled?: boolean
    minWidth?: number
  }

const textOf = (value?: Quantity) => String(value || 0)

/** Alike for 1 and "1.000": an owner may keep either. */
const amountOf = (value?: Quantity) => String(Number(value ?? 0))

/** A quantity that belongs to no form; `onChangeText` gets it within its bounds. */
export function QuantityInput({
  name: _name,
  containerStyle: _containerStyle,
  value,
  min,
  max,
  noFixed,
  onChangeText,
  changeImme,
  onChangeTextImme,
  isFocus,
  disabled,
  minWidth = 35,
  textAlign = 'center',
  inputStyle,
  onBlur,
  ref,
  ...rest
}: QuantityInputProps) {
  const [text, setText] = useState(textOf(value))
  const [latest, type] = useTyped(text)
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current as TextInput)

  // What was told while typing comes back as `value`, maybe late, and must not replace the text.
  const told = useRef<string[]>([])
  useEffect(() => {
    const echo = told.current.indexOf(amountOf(value))
    told.current = echo < 0 ? [] : told.current.slice(echo + 1)
    if (echo < 0) setText(textOf(value))
  }, [value])

  const [focusing] = useState(isFocus)
  useEffect(() => {
    if (!focusing) return
    const timer = setTimeout(() => input.current?.focus(), 100)
    return () => clearTimeout(timer)
  }, [focusing])

  function change(typed: string) {
    setText(typed)
    type(typed)
    if (!changeImme) return
    const news = onChangeTextImme ? typed : reportOf(typed, {min, max, noFixed})
    told.current.push(amountOf(news))
    const tell = onChangeTextImme ?? onChangeText
    tell?.(news)
  }

  function leave() {
    const report = reportOf(latest.current, {min, max, noFixed})
    told.current = []
    // An owner who has this quantity already sends no new `value` that would replace a refused entry.
    setText(amountOf(value) === amountOf(report) ? textOf(value) : report)
    onChangeText?.(report)
  }

  return (
    <View style={[styles.box, {minWidth}]}>
      {/* Unseen under the input, it makes the box as wide as the entry. */}
      <XText numberOfLines={1} aria-hidden={!disabled} style={[styles.text, !disabled && [inputStyle, styles.unseen]]}>
        {text}
      </XText>
      {disabled ? null : (
        <Input
          ref={input}
          accessibilityLabel="数量"
          keyboardType="numeric"
          selectTextOnFocus
          value={text}
          containerStyle={StyleSheet.absoluteFill}
          inputStyle={[styles.input, {textAlign}, inputStyle]}
          onChangeText={change}
          onBlur={event => {
            onBlur?.(event)
            leave()
          }}
          {...rest}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {flexShrink: 1, minHeight: 22, justifyContent: 'center'},
  text: {paddingHorizontal: 4, textAlign: 'center'},
  unseen: {opacity: 0},
  input: {height: 22, minHeight: 22},
})
