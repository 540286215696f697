import type {TextStyle} from 'react-native'

/**
 * How low a column may squash a field with such a text. One of a single line has no least height here: where all that may
 * give way in a low sheet are at theirs, a phone divides by what rounding leaves, and lays what follows far out of sight.
 */
export function useLeastHeight({height, minHeight = height}: TextStyle = {}, multiline = false) {
  return {minHeight: multiline && typeof minHeight === 'number' ? minHeight : undefined, ref: undefined}
}
