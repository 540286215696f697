/*
 * Fixes the alert's card at 260 wide and keeps short messages in a box at least 70 high.
 */
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'

export const xAlertStyles = StyleSheet.create({
  Alerystyle: {width: 260, alignItems: 'center', borderRadius: 12, backgroundColor: colors.white},
  childrenStyle: {width: '100%', minHeight: 70, justifyContent: 'center', paddingLeft: 10, paddingRight: 10},
})
