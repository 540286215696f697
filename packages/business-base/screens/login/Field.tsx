/*
 * Draws a text field whose value the parent holds: an edit goes out through `onChange` and has to
 * come back as `value`. The label serves as the placeholder, so it is out of sight once there is
 * text. Capitals and correction are off, which leaves names and codes as they were typed.
 */
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type KeyboardTypeOptions, StyleSheet, TextInput, View} from 'react-native'

type Props = {
  label: string
  value: string
  onChange: (value: string) => void
  secret?: boolean
  keyboardType?: KeyboardTypeOptions
  /** Stands at the end of the field. */
  children?: ReactNode
}

export function Field({label, value, onChange, secret, keyboardType, children}: Props) {
  return (
    <View style={styles.field}>
      <TextInput
        value={value}
        onChangeText={onChange}
        placeholder={label}
        placeholderTextColor={colors.placeholderGrey}
        secureTextEntry={secret}
        keyboardType={keyboardType}
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.input}
      />
      {children}
    </View>
  )
}

/**
 * The input takes the width that `children` leave over.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginBottom: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  input: {flex: 1, height: '100%', color: colors.black, fontSize: 15},
})
