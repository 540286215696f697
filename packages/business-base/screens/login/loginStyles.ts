/*
 * Holds the styles that the faces of the login screen share, with most sizes passed through
 * normalize and the rest taken from the theme's tokens.
 */
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {StyleSheet} from 'react-native'

/**
 * Radii are half of a height: 6 and 3 give the indicator round ends, 36 and 18 make the icon a
 * circle. Change both numbers together.
 */
export const loginStyles = StyleSheet.create({
  content: {flex: 1, backgroundColor: '#fff'},
  content_bg: {position: 'absolute', top: 0, width: '100%', height: normalize(300)},
  /** Stays a phone's width on a tablet. */
  column: {width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: TOKEN.space_6},
  app_logo: {width: normalize(72), height: normalize(72), alignSelf: 'center', marginBottom: normalize(26)},
  tabItem: {color: TOKEN.grey_45, fontSize: TOKEN.font_size_7},
  tabItem_active: {color: TOKEN.grey_10, fontSize: normalize(20), fontWeight: '600'},
  indicator: {width: normalize(36), height: normalize(6), borderRadius: normalize(3), backgroundColor: '#1A6AFF'},
  login_imm: {
    height: normalize(46),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(6),
    backgroundColor: TOKEN.primary_10,
  },
  login_icon: {width: normalize(36), height: normalize(36), borderRadius: normalize(18)},
  note: {color: TOKEN.grey_45, fontSize: TOKEN.font_size_2},
  link: {color: TOKEN.primary_10, fontSize: TOKEN.font_size_2},
})

/**
 * Takes the height its parent has left, so the list needs a parent whose height is bounded.
 */
export const roleList = StyleSheet.create({list: {flex: 1, width: '100%'}})
