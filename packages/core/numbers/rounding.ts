import {Decimal} from 'decimal.js'

const modes = {
  ROUND_UP: Decimal.ROUND_UP,
  ROUND_DOWN: Decimal.ROUND_DOWN,
  ROUND_CEIL: Decimal.ROUND_CEIL,
  ROUND_FLOOR: Decimal.ROUND_FLOOR,
  ROUND_HALF_UP: Decimal.ROUND_HALF_UP,
  ROUND_HALF_DOWN: Decimal.ROUND_HALF_DOWN,
  ROUND_HALF_EVEN: Decimal.ROUND_HALF_EVEN,
  ROUND_HALF_CEIL: Decimal.ROUND_HALF_CEIL,
  ROUND_HALF_FLOOR: Decimal.ROUND_HALF_FLOOR,
}

export type Rounding = keyof typeof modes

/** 0.37 * 3 is 1.1099999999999999. Of 15 digits only 1.11 is left, and below 1e11 they hold four decimals. */
export function decimalText(value: unknown) {
  const isExact = typeof value !== 'number' || Math.abs(value) >= 1e11
  return String(isExact ? (value ?? '') : Number(value.toPrecision(15))).trim()
}

/** Takes what reads as a number; gives the exact decimal with so many places. */
export const roundTo = (value: number | string, places: number, rounding: Rounding) =>
  new Decimal(decimalText(value)).toFixed(places && Number(places), modes[rounding])
