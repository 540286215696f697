/*
 * Gives a sheet's height, capped so that some window stays free.
 */
import {freeBesideSheet} from '@tamo/theme/floating'

export function sheetHeight(windowHeight: number, percent: number, bottomHeight?: number) {
  // With `||` a `bottomHeight` of 0 falls back to `percent`.
  return Math.min(bottomHeight || windowHeight * percent, windowHeight - freeBesideSheet)
}
