import type {Ref} from 'react'
import type {TextStyle, View, ViewStyle} from 'react-native'

type Least = {frame?: ViewStyle; input?: TextStyle; ref?: Ref<View>}

/**
 * How low a column may squash a field with such a text. There is no least height here, unless one of many lines has a
 * height of its own: where all that may give way in a low sheet are at theirs, a phone divides by what rounding leaves, and
 * lays what follows far out of sight.
 */
export function useLeastHeight(text: TextStyle = {}, multiline = false): Least {
  const {height, minHeight, lineHeight = minHeight} = text
  if (!multiline || typeof height !== 'number') return {}
  if (typeof minHeight !== 'number') return {frame: {minHeight: height}}
  // The text scrolls in what is left.
  return {input: {height: Math.max(height, minHeight), minHeight: lineHeight}}
}
