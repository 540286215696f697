import {isInRangeNumber, isRightNumber, isSameTypeNum} from '@tamo/core/numbers'
import type {Figure, OrderLineForm} from './types'

/** A form may check at each key: "11." is 11 on its way to 11.3. */
export const textOf = (entry: Figure) =>
  String(entry ?? '')
    .trim()
    .replace(/^([^.]*\d)\.$/, '$1')

export const isPrice = (entry: Figure) => isRightNumber(textOf(entry)) && isInRangeNumber(textOf(entry), 'price')

export const isQuantity = (entry: Figure, signed = true) =>
  isRightNumber(textOf(entry), signed) && isInRangeNumber(textOf(entry), 'quantity')

/** Not 0, by which the price would be lost for good. */
export const isRatio = (entry: Figure) => isQuantity(entry) && Number(entry) !== 0

export type QuantityTest = {
  /** In spite of its name, true lets negative quantities pass and false doesn't. */
  isNonnegative?: boolean
  /** Lets "0" and "0." pass, and leaves an empty field empty. */
  isFix?: boolean
  /** One more test, of the entry as it was typed. */
  ruleFunc?: (entry: string) => boolean
}

export function isLineQuantity(line: OrderLineForm, entry: Figure, {isNonnegative, isFix, ruleFunc}: QuantityTest) {
  const sound = isQuantity(entry, isNonnegative) && isSameTypeNum(line.present_quantity ?? 0, entry)
  const onItsWay = Boolean(isFix) && (entry === '0' || entry === '0.')
  const wanted = !ruleFunc || Boolean(ruleFunc(String(entry ?? '')))
  return (sound || onItsWay) && wanted
}
