import {decimalText, type Rounding, roundTo} from './rounding'
import {ZERO} from './rules'
import {DECIMAL} from './texts'

type Entered = number | string | null | undefined

/** For fields, where nothing entered is not zero: what is no number gives the empty text. */
function format(value: Entered, places: number, rounding: Rounding) {
  const text = decimalText(value)
  return DECIMAL.test(text) ? roundTo(text, places, rounding) : ''
}

export const formatMoney = (value: Entered) => format(value, ZERO.FIXED.MONEY, 'ROUND_HALF_UP')

export const formatQuantity = (value: Entered) => format(value, ZERO.FIXED.QUANTITY, 'ROUND_DOWN')

export const formatUnitPrice = (value: Entered) => format(value, ZERO.FIXED.PRICE, 'ROUND_DOWN')

export const formatInteger = (value: Entered) => format(value, 0, 'ROUND_DOWN')

/** A month or a day as two digits. */
export const formatZero = (value: number | string) => String(value).padStart(2, '0')
