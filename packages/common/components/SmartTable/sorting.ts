import type {SortOrder} from '@tamo/core/requests'
import type {Row} from './types'

/** One cycle for the whole table, whichever column was pressed before. */
export function nextDirection(order?: SortOrder): SortOrder['direction'] {
  if (!order?.direction) return 'DESC'
  return order.direction === 'DESC' ? 'ASC' : ''
}

/** Compares the values as they are, texts as texts. Rows without a value go last in both directions. */
export function sortRows(rows: Row[], {direction, property = ''}: SortOrder) {
  if (!direction) return rows
  const hasNumbers = rows.some(row => typeof row[property] === 'number')
  const rank = (value: unknown) => {
    if (value === undefined || value === null || value === '' || Number.isNaN(value)) return 2
    // A "-" among numbers is neither less nor more than any, and would leave them unsorted.
    return hasNumbers && Number.isNaN(Number(value)) ? 1 : 0
  }
  const sign = direction === 'ASC' ? 1 : -1
  return [...rows].sort((one, other) => {
    const [a, b] = [one[property], other[property]] as number[]
    return rank(a) - rank(b) || sign * (Number(b < a) - Number(a < b))
  })
}
