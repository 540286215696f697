/*
 * Draws DialogButtons with a confirm text that stays bold whatever the caller passes, and a
 * borderRightWidth of 1 unless given.
 */
import {StyleSheet} from 'react-native'
import {type ButtonRowProps, DialogButtons} from '../../blocks/DialogButtons'

export {normalize} from '@tamo/theme/constants'

export function XButtonGroup({borderRightWidth = 1, ...row}: ButtonRowProps) {
  return <DialogButtons {...row} borderRightWidth={borderRightWidth} confirmTextStyle={styles.confirm} />
}

const styles = StyleSheet.create({confirm: {fontWeight: 'bold'}})
