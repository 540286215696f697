import {RANGE, REGEX, toFixedQuantity} from '@tamo/core/numbers'

export type Reporting = {
  min?: number | null
  max?: number | null
  /** Plain number text in the place of three decimals. */
  noFixed?: boolean
}

/** The entry within its bounds. What is no number is zero. */
export function reportOf(entry: string, {min, max, noFixed}: Reporting) {
  const text = entry.trim()
  const isNumber = REGEX.NUMBER.test(text) && !Number.isNaN(Number(text))
  const quantity = isNumber ? Math.min(max ?? RANGE.MAX.QUANTITY, Math.max(min ?? RANGE.MIN.QUANTITY, Number(text))) : 0
  return noFixed ? String(quantity) : toFixedQuantity(quantity)
}
