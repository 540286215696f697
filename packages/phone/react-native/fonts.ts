import type {StyleProp, TextStyle} from 'react-native'
import {StyleSheet} from 'react-native-web'

/** Chinese ones first: the first font places the line, and under a Latin one Chinese letters stand too high in it. */
export const systemFonts = '"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", system-ui, sans-serif'

/** A phone draws a font that it lacks in its system font; a browser would take its own default, which has serifs. */
export function withSystemFont(style: StyleProp<TextStyle>, inherits = false): StyleProp<TextStyle> {
  const {fontFamily} = StyleSheet.flatten(style) ?? {}
  if (!fontFamily && inherits) return style
  return [style, fontFamily && fontFamily !== 'System' ? {fontFamily: `${fontFamily}, ${systemFonts}`} : styles.system]
}

const styles = StyleSheet.create({system: {fontFamily: systemFonts}})
