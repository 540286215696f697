import {groupThousands, type Rounding, roundTo} from '@tamo/core/numbers'
import {DECIMAL} from '@tamo/core/numbers/texts'

/** An amount with commas. What is no number comes back as it is, and nothing as an empty text. */
export function formatValue(value: unknown, digits: number, rounding: Rounding = 'ROUND_DOWN') {
  if (typeof value !== 'number' && typeof value !== 'string') return ''
  const text = String(value).trim()
  if (!text) return ''
  if (!DECIMAL.test(text)) return String(value)
  const [whole, decimals] = roundTo(value, digits, rounding).split('.')
  return [groupThousands(whole), ...(decimals ? [decimals] : [])].join('.')
}
