import {TOKEN} from '@tamo/theme/foundation/tokens'
import {type ReactNode, type Ref, useState} from 'react'
import {Pressable, StyleSheet, TextInput, type TextInputProps, View} from 'react-native'
import {Glyph} from './Glyph'
import {codeLogin_style} from './styles'

export type FieldProps = TextInputProps & {
  ref?: Ref<TextInput>
  icon: ReactNode
  /** When a field with text offers to empty it. */
  clear?: 'always' | 'while-editing'
  suffix?: ReactNode
}

/** A row of a form. The return key leaves the focus where it is, so that a refused input can be corrected. */
export function Field({icon, clear, suffix, ...input}: FieldProps) {
  const [focused, setFocused] = useState(false)
  return (
    <View style={[codeLogin_style.input, focused && styles.focused]}>
      {icon}
      <TextInput
        accessibilityLabel={input.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        submitBehavior="submit"
        // Stands over an iPhone's number pad, in English unless it is given.
        inputAccessoryViewButtonLabel={input.returnKeyType === 'next' ? '下一项' : '完成'}
        placeholderTextColor={TOKEN.grey_25}
        style={codeLogin_style.textinput}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        {...input}
      />
      {input.value && (clear === 'always' || (clear && focused)) ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="清除"
          tabIndex={-1}
          style={styles.clear}
          onPointerDown={keepFocus}
          onPress={() => input.onChangeText?.('')}
        >
          <Glyph oldFont name="qingchu" color={TOKEN.grey_25} />
        </Pressable>
      ) : null}
      {suffix}
    </View>
  )
}

/** A mouse would take the focus out of the field. */
const keepFocus = (event: {preventDefault(): void}) => event.preventDefault()

const styles = StyleSheet.create({
  focused: {borderColor: TOKEN.primary_10},
  clear: {height: 44, justifyContent: 'center', paddingLeft: TOKEN.space_3},
})
