import {RANGE, REGEX, toFixedQuantity} from '@tamo/core/numbers'

export type Reporting = {
  min?: number
  max?: number
  /** Plain number text in the place of three decimals. */
  noFixed?: boolean
}

/** The entry within its bounds. What is no number is zero. */
export function reportOf(entry: string, {min = RANGE.MIN.QUANTITY, max = RANGE.MAX.QUANTITY, noFixed}: Reporting) {
  const text = entry.trim()
  const isNumber = REGEX.NUMBER.test(text) && !Number.isNaN(Number(text))
  const quantity = isNumber ? Math.min(max, Math.max(min, Number(text))) : 0
  return noFixed ? String(quantity) : toFixedQuantity(quantity)
}
