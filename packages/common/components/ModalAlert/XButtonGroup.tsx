/*
 * The button row of the narrow dialog: `DialogButtons` with a fixed height and a thin line on top
 * of each button.
 */
import {colors} from '@tamo/theme/constants'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {type ButtonRowProps, DialogButtons} from '../../blocks/DialogButtons'

export {normalize} from '@tamo/theme/constants'

type XButtonGroupProps = ButtonRowProps & {confirmTextStyle?: StyleProp<TextStyle>}

export function XButtonGroup({borderRightWidth = 0.5, ...row}: XButtonGroupProps) {
  return <DialogButtons {...row} borderRightWidth={borderRightWidth} style={styles.row} buttonStyle={styles.button} />
}

/**
 * The buttons take their full height from the row, so the row needs its fixed 49.
 */
const styles = StyleSheet.create({
  row: {height: 49},
  button: {height: '100%', borderTopWidth: 0.5, borderTopColor: colors.lineGrey},
})
