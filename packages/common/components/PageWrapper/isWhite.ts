import {type ColorValue, processColor} from 'react-native'

/** However it is written, and pale enough for white letters to vanish on it. What shows through doesn't count. */
export function isWhite(color: ColorValue) {
  const argb = processColor(color)
  return typeof argb === 'number' && [24, 16, 8, 0].every(shift => ((argb >>> shift) & 0xff) >= 0xe0)
}
