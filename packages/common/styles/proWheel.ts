/*
 * Styles a flat wheel picker: a marked band at the middle, the scrolling rows and a cover for the
 * disabled state.
 */
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'

/**
 * `top: '50%'` centres the band's upper edge, not the band: one 40 high has to move up by 20. The
 * mask, at 998, lies above the rows at 100 and hides nothing.
 */
export const wheelStyles = StyleSheet.create({
  container: {position: 'relative'},
  selectedIndicator: {
    position: 'absolute',
    top: '50%',
    width: '100%',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lineGrey,
    backgroundColor: colors.white,
  },
  disableMask: {position: 'absolute', width: '100%', height: '100%', zIndex: 998, backgroundColor: 'transparent'},
  scrollView: {flex: 1, overflow: 'hidden'},
  option: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, zIndex: 100},
})
