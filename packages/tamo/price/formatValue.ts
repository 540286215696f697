import {groupThousands, type Rounding, roundTo} from '@tamo/core/numbers'

/** An amount with commas. What is no number comes back as it is, and nothing as an empty text. */
export function formatValue(value: unknown, digits: number, rounding: Rounding = 'ROUND_DOWN') {
  if (typeof value !== 'number' && typeof value !== 'string') return ''
  if (String(value).trim() === '') return ''
  // A scanned code such as "69E1234567" would become a number with a million digits.
  if (Number.isNaN(Number(value)) || /e[+-]?\d{4}/i.test(String(value))) return String(value)
  const [whole, decimals] = roundTo(value, digits, rounding).split('.')
  return [groupThousands(whole), ...(decimals ? [decimals] : [])].join('.')
}
