/*
 * Wraps `TextInput` with looks picked by `type`, `small` and `editable`. The caller's props are
 * spread last, so they win over the defaults set here.
 */
import {FieldName} from '@tamo/tamo/field-name'
import {colors, fonts} from '@tamo/theme/constants'
import {type Ref, use} from 'react'
import {StyleSheet, TextInput, type TextInputProps} from 'react-native'

type XInputProps = TextInputProps & {
  /**
   * Other texts are accepted too and get the plain look; the intersection with `{}` keeps the
   * three names as editor suggestions.
   */
  type?: 'password' | 'bottomLine' | 'round' | (string & {})
  small?: boolean
  ref?: Ref<TextInput>
}

/** A caller's `style` replaces the whole look. */
export function XInput({type, small, ...input}: XInputProps) {
  // The surrounding context names the field for a screen reader, unless the caller passes an
  // `accessibilityLabel`.
  const name = use(FieldName)
  return (
    <TextInput
      accessibilityLabel={name}
      selectTextOnFocus
      secureTextEntry={type === 'password'}
      style={[
        styles.field,
        small ? styles.small : styles.regular,
        type === 'bottomLine' && styles.bottomLine,
        type === 'round' && styles.round,
        input.editable === false && styles.locked,
      ]}
      {...input}
    />
  )
}

/**
 * Later entries of the style array win, so `round` replaces the radius of 5 with 25.
 */
const styles = StyleSheet.create({
  field: {borderWidth: 1, borderColor: colors.bge9, borderRadius: 5, color: colors.font333, fontSize: fonts.size14},
  regular: {paddingVertical: 8, paddingHorizontal: 12},
  small: {width: 56, height: 21, padding: 0, textAlign: 'center'},
  bottomLine: {borderTopWidth: 0, borderLeftWidth: 0, borderRightWidth: 0},
  round: {borderRadius: 25},
  locked: {backgroundColor: colors.bge9},
})
