/*
 * Holds the look of a menu item's text and its container, and a style that hides a view while
 * taking it out of the layout's flow.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'

export const xPopoverStyles = StyleSheet.create({
  invisible: {position: 'absolute', opacity: 0},
  textContainer: {minWidth: 70, height: 30, justifyContent: 'center'},
  text: {color: colors.black, fontSize: fonts.size14},
})
