import type {TextStyle} from 'react-native'

/**
 * How low a column may squash a field with such a text: only one of many lines and a height of its own keeps that. Where
 * all that may give way in a low sheet are at their least heights, a phone divides by what rounding leaves, and lays what
 * follows far out of sight.
 */
export function useLeastHeight({height, minHeight}: TextStyle = {}, multiline = false) {
  const keeps = multiline && minHeight === undefined && typeof height === 'number'
  return {minHeight: keeps ? height : undefined, ref: undefined}
}
