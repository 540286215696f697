import {type DimensionValue, type StyleProp, StyleSheet, type TextStyle} from 'react-native'

const pointsOf = (size: unknown) => (typeof size === 'number' ? size : 0)

/** How low a long list below may squash a field with such a text. A phone doesn't go by the content, and would leave 2 px. */
export function leastHeight(text: StyleProp<TextStyle>): DimensionValue {
  const {height, minHeight, lineHeight, fontSize = 14, padding, ...style} = StyleSheet.flatten(text) ?? {}
  const {paddingVertical = padding, paddingTop = paddingVertical, paddingBottom = paddingVertical} = style
  // A line is at least this much higher than its letters.
  const line = (lineHeight ?? fontSize * 1.17) + pointsOf(paddingTop) + pointsOf(paddingBottom)
  return Math.max(pointsOf(height) || line, pointsOf(minHeight))
}
