/*
 * Sizes each disc and its touch area at 48, and keeps the floating wrapper invisible until an
 * animated opacity overrides it.
 */
import {StyleSheet} from 'react-native'

export default StyleSheet.create({
  tamo_scrollview: {flex: 1, padding: 8},
  'tamo_scrollview-floatWrap': {position: 'absolute', opacity: 0},
  'tamo_scrollview-floatBtn': {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  'tamo_scrollview-touch': {width: 48, height: 48, marginBottom: 8},
})
