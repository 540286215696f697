/*
 * Styles that several list rows share, so that their height, bottom hairline and label look the
 * same; the label shrinks beside its neighbours.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'

export const rowStyles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.white,
  },
  line: {borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.bgf0},
  label: {flexShrink: 1, color: colors.black, fontSize: fonts.size14, textAlign: 'left'},
})
