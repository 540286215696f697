import type {StyleProp, TextStyle} from 'react-native'
import {StyleSheet} from 'react-native-web'

/** A phone draws a font that it lacks in its system font; a browser would take its own default, which has serifs. */
export function withSystemFont(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const {fontFamily} = StyleSheet.flatten(style) ?? {}
  return fontFamily && !fontFamily.includes('System') ? [style, {fontFamily: `${fontFamily}, System`}] : style
}
