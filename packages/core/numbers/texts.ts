import {Decimal} from 'decimal.js'
import {decimalText} from './rounding'
import {ZERO} from './rules'

/** "69E1234567" is a scanned code: as a number it would have a million digits. */
export const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d{1,3})?$/i

/** Cuts surplus decimals, never rounds. What is no number reads as zero. */
export function toFixed(value: number | string | null | undefined, digits: number): string {
  const text = decimalText(value)
  const plain = DECIMAL.test(text) ? (/e/i.test(text) ? new Decimal(text).toFixed() : text) : '0'
  const [whole, fraction = ''] = plain.replace(/^[+-]/, '').split('.')
  const places = Math.max(0, digits)
  const cut = places > 0 ? `.${fraction.slice(0, places).padEnd(places, '0')}` : ''
  return `${Number(plain) < 0 ? '-' : ''}${whole || '0'}${cut}`
}

const toNumber = (value: unknown) => Number(value) || 0

export const toFixedQuantity = (value?: unknown) => toFixed(toNumber(value), ZERO.FIXED.QUANTITY)

export const toFixedPrice = (value?: unknown) => toFixed(toNumber(value), ZERO.FIXED.PRICE)

/** Rounds, halves upwards. Nothing entered gives the number 0, which callers tell from the text "0.00". */
export function toFixedMoney(value?: unknown): string | 0 {
  if (!value) return 0
  return (Math.round(toNumber(value) * 100) / 100).toFixed(ZERO.FIXED.MONEY)
}

/**
 * A price with a bounded number of decimals. Rounding gives a number, so that trailing zeros go; filling up gives a
 * text; a value that fits comes back as it is.
 */
export function handlePrice(value?: number | string | null, most = 4, fewest = 2): number | string {
  const number = Number(value)
  if (!value || Number.isNaN(number)) return (0).toFixed(fewest)
  const text = String(value)
  const decimals = text.includes('.') ? text.length - text.indexOf('.') - 1 : 0
  if (decimals > most) return Number(number.toFixed(most))
  if (decimals < fewest) return number.toFixed(fewest)
  return value
}

export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ',')

/** What is no number, such as a masked amount, comes back as it is. */
export const formatWithCommas = (value?: number | string | null) =>
  String(value ?? '').replace(/^[+-]?\d+(?=(\.\d*)?$)/, groupThousands)

/** The integer part with commas and the decimals, which a value rounded to a whole number lacks. */
export function handlePriceSplit(value?: number | string | null): [whole: string, decimals?: string] {
  const [whole, ...decimals] = String(handlePrice(value, 2, 2)).split('.')
  return [groupThousands(whole), ...(decimals as [string?])]
}
