/*
 * Checks values as text against the patterns in `rules`, or as numbers by sign and range.
 */
import {RANGE, REGEX} from './rules'

type NumberKind = 'money' | 'price' | 'quantity'

const KINDS: Record<string, 'MONEY' | 'PRICE' | 'QUANTITY' | undefined> = {
  money: 'MONEY',
  price: 'PRICE',
  quantity: 'QUANTITY',
}

export const isRightNumber = (value: unknown, signed = true) =>
  (signed ? REGEX.NUMBER : REGEX.NONNEGATIVE).test(String(value))

export const isPositive = (value: unknown) => isRightNumber(value) && Number(value) > 0

export const isIntPositive = (value: unknown) => REGEX.POSITIVEINTNUMBER.test(String(value))

export const isVolume = (value: unknown) => REGEX.VOLUME.test(String(value))

/** Zero agrees with either sign. */
export function isSameTypeNum(a: unknown, b: unknown) {
  // Null and the empty text count as 0 here; what is no number agrees with nothing, not even
  // itself.
  const [x, y] = [Number(a), Number(b)]
  return (x >= 0 && y >= 0) || (x <= 0 && y <= 0)
}

/**
 * Both bounds belong to the range. A kind without an entry, such as 'weight', gives false.
 */
export function isInRangeNumber(value: unknown, kind: NumberKind | (string & {})) {
  const name = KINDS[kind]
  const number = Number(value)
  return name !== undefined && RANGE.MIN[name] <= number && number <= RANGE.MAX[name]
}
