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

/** Takes what reads as a number; gives the exact decimal with so many places. */
export const roundTo = (value: number | string, places: number, rounding: Rounding) =>
  new Decimal(typeof value === 'string' ? value.trim() : value).toFixed(places && Number(places), modes[rounding])
