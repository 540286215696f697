/*
 * Wraps Field for passwords and adds an eye button that switches between hidden and readable text.
 * The switch is local state, so a newly mounted field starts hidden.
 */
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {Field, type FieldProps} from './Field'
import {Glyph} from './Glyph'

export function PasswordField(props: Omit<FieldProps, 'icon' | 'suffix'>) {
  const [revealed, setRevealed] = useState(false)
  const eye = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={revealed ? '隐藏密码' : '显示密码'}
      style={styles.eye}
      onPress={() => setRevealed(!revealed)}
    >
      <Glyph oldFont name={revealed ? 'xianshi' : 'yincangmima'} color={TOKEN.grey_45} />
    </Pressable>
  )
  // The props are spread last, so a secureTextEntry from the caller would override the eye.
  return <Field icon={<Glyph name="guansuo" />} secureTextEntry={!revealed} suffix={eye} {...props} />
}

const styles = StyleSheet.create({
  eye: {width: normalize(30), height: 44, alignItems: 'flex-end', justifyContent: 'center'},
})
