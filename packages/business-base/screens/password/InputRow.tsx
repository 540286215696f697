/*
 * Draws a bordered input with an icon at its left end and room for an extra at its right. The
 * password variant builds on it and puts an eye there that shows or hides the text.
 */
import {useClose} from '@tamo/core/hooks'
import {TamoIconfont, TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoInput, type TamoInputProps} from '@tamo/tamo/input'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {autofill} from './autofill'
import {useFormRow} from './FormScroll'

type InputRowProps = TamoInputProps & {
  icon: string
  /** Stands at the right end. */
  children?: ReactNode
}

/**
 * The caller's props come last and replace a setting of the same name, including those from
 * `input`, rather than joining it. The placeholder doubles as the spoken label, since the row has
 * no visible one.
 */
export function InputRow({icon, children, ...props}: InputRowProps) {
  const {row, input} = useFormRow()
  return (
    <View ref={row} style={styles.row}>
      <TamoIconfontNew aria-hidden name={icon} size={18} color={TOKEN.grey_10} />
      <TamoInput accessibilityLabel={props.placeholder} clearable={false} style={styles.input} {...input} {...props} />
      {children}
    </View>
  )
}

/**
 * The spoken label names what a tap will do, '隐藏密码' while the text is visible. Props come after
 * the defaults here too, so a caller that passes secureTextEntry overrules the eye.
 */
export function PasswordRow(props: TamoInputProps) {
  const [visible, toggle] = useClose()
  return (
    <InputRow icon="guansuo" secureTextEntry={!visible} {...autofill.newPassword} {...props}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={visible ? '隐藏密码' : '显示密码'}
        style={styles.eye}
        onPress={toggle}
      >
        <TamoIconfont name={visible ? 'xianshi' : 'yincangmima'} size={18} color={TOKEN.grey_45} />
      </TouchableOpacity>
    </InputRow>
  )
}

/**
 * The row's height of 46 less its two borders of 1 leaves the 44 of the input, so the two heights
 * change together. The eye stretches over the row's height to be easier to hit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingHorizontal: TOKEN.space_3,
    borderWidth: 1,
    borderColor: TOKEN.grey_1,
    borderRadius: 6,
    backgroundColor: '#fff',
  },
  input: {height: 44, marginLeft: TOKEN.space_3, color: TOKEN.grey_10, fontSize: TOKEN.font_size_7},
  eye: {width: normalize(30), alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center'},
})
