/*
 * A text field for numbers, whose `rule` decides how a value is shown, what is kept of a typed
 * text and how it is formatted in the end. Each change is filtered and passed to `onChange`;
 * leaving the field calls `onChange` once more with the formatted text. The owner holds the value,
 * and the draft kept here only bridges a decimal that is still being typed.
 */
import {useTyped} from '@tamo/tamo/held'
import {useState} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {Input} from '../Input'
import {XText} from '../XText'
import {type NumberRule, type Rule, rules} from './rules'

export type XInputNumberProps = {
  value?: string | number | null
  onChange?: (text: string) => void
  rule?: NumberRule
  editable?: boolean
  placeholder?: string
  frontText?: string
  /** In the place of `frontText`, for a screen reader. */
  accessibilityLabel?: string
  /** Centres the text. */
  small?: boolean
  inputStyle?: StyleProp<TextStyle>
  allowFontScaling?: boolean
}

export function XInputNumber({
  value,
  onChange,
  rule = 'positiveNumberWithDecimal3',
  editable,
  placeholder,
  frontText,
  accessibilityLabel = frontText,
  small,
  inputStyle,
  allowFontScaling,
}: XInputNumberProps) {
  // A rule that `rules` doesn't know leaves texts as they are, and one without `show` draws the
  // value through `String`.
  const {show = String, filter = String, format = String}: Partial<Rule> = rules[rule] ?? {}
  // An owner that keeps numbers answers "1." with 1. Until the field is left, the point has to stay.
  const [draft, setDraft] = useState('')
  // The draft wins only while it has a point and equals the owner's number: "5.0" stays against 5,
  // but "12.5" gives way if the owner keeps 12. An empty value counts as 0 here.
  const text = draft.includes('.') && Number(draft) === Number(value ?? '') ? draft : show(value ?? '')
  // `latest` serves the blur, which can come before the last key has been drawn into `text`.
  const [latest, type] = useTyped(text)
  return (
    <View style={styles.row}>
      {frontText ? <XText style={styles.label}>{frontText}</XText> : null}
      <Input
        aria-label={accessibilityLabel}
        value={text}
        editable={editable}
        placeholder={placeholder}
        keyboardType="numeric"
        allowFontScaling={allowFontScaling}
        containerStyle={styles.field}
        inputStyle={[styles.text, small && styles.centred, inputStyle]}
        onChangeText={typed => {
          // The owner gets the filtered text, not the typed one, so "1.2.3" reaches it as "1.2".
          const kept = filter(typed)
          type(kept)
          setDraft(kept)
          onChange?.(kept)
        }}
        onBlur={() => {
          // Otherwise "5.070" would stay in the field of an owner that keeps 5.07.
          setDraft('')
          // In a browser a locked field takes the focus too.
          if (editable !== false) onChange?.(format(latest.current))
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  label: {maxWidth: '60%', marginRight: 8},
  field: {flexShrink: 1},
  text: {fontSize: 13},
  centred: {textAlign: 'center'},
})
