import type {SmartTableColumn} from './types'

export const unlocked = (columns: SmartTableColumn[]) => columns.filter(column => !column.lock)

export const opensSettings = (column: SmartTableColumn) => Boolean(column.features?.openSetting)

/** Columns of one code, and groups of one name, switch together; never the opener, which nothing could bring back. */
export function switched(columns: SmartTableColumn[], chosen: SmartTableColumn) {
  const isTwin = (column: SmartTableColumn) => {
    const key = column.group ? 'name' : 'code'
    return column[key] !== undefined && column[key] === chosen[key] && !opensSettings(column)
  }
  return columns.map(column => (column === chosen || isTwin(column) ? {...column, hide: !column.hide} : column))
}

export function swapped(columns: SmartTableColumn[], one: number, other: number) {
  const result = [...columns]
  result[one] = columns[other]
  result[other] = columns[one]
  return result
}
