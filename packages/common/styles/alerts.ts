import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'

/** The host's confirmation dialog. */
export const alertStyles = StyleSheet.create({
  Alerystyle: {width: 280, alignItems: 'center', borderRadius: 15, backgroundColor: colors.white},
  childrenStyle: {
    width: '100%',
    minHeight: 70,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  childrenStyle2: {
    width: '100%',
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderBottomWidth: 0,
    borderBottomColor: colors.lineGrey,
  },
})

/** The wider dialog of the sign-in flow and of the business alert. */
export const alertStylesWide = StyleSheet.create({
  Alerystyle: {width: 300, alignItems: 'center', borderRadius: 15, backgroundColor: colors.white},
  childrenStyle: {
    width: '100%',
    minHeight: 70,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.lineGrey,
  },
})
