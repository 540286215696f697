import type {SmartTableColumn, SubColumn} from './types'

export const ROW_HEIGHT = 44
export const HAIRLINE = 0.5
/** Between a text of the table's own and the lines of its cell. What a column draws itself has the whole cell. */
export const TEXT_ROOM = 4

/** Drawn beyond each edge, so that a throw finds its rows there. They are also the first ones, before any measuring. */
const SPARE_ROWS = 16

/** The locked columns come first, wherever they were listed: they would cover any other that stood there. */
export function shownColumns(columns: SmartTableColumn[]) {
  const visible = columns.filter(column => !column.hide)
  const locked = visible.filter(column => column.lock)
  return {locked, all: [...locked, ...visible.filter(column => !column.lock)]}
}

export const headerHeight = (columns: SmartTableColumn[]) => (columns.some(column => column.group) ? 80 : ROW_HEIGHT)

export const widthOf = ({width, group}: SmartTableColumn): number =>
  width ?? group?.reduce((sum, column) => sum + widthOf(column), 0) ?? 60

export const placeOf = ({align}: SubColumn) =>
  align === 'left' ? 'flex-start' : align === 'right' ? 'flex-end' : 'center'

export const textAlignOf = ({align}: SubColumn) => (align === 'left' || align === 'right' ? align : 'center')

/** The rows to draw of a list that is `height` high and scrolled to the row `top`, which may be gone by now. */
export function rowsToDraw(count: number, top: number, height: number) {
  const inSight = Math.ceil(height / ROW_HEIGHT) + 1
  const first = Math.max(0, Math.min(top, count - inSight))
  return {from: Math.max(0, first - SPARE_ROWS), to: Math.min(count, first + inSight + SPARE_ROWS)}
}
