import type {Moved} from '../dragging'

/** Tiles of one width, so many to a row. Each is as high as its row. */
export type Tiles = {columns: number; width: number; heights: number[]}

const within = (value: number, most: number) => Math.max(0, Math.min(value, most))

function placeOf({columns, width, heights}: Tiles, index: number) {
  const column = index % columns
  const above = heights.filter((_, other) => other < index && other % columns === column)
  return {x: column * width, y: above.reduce((sum, height) => sum + height, 0)}
}

export function wayBetween(tiles: Tiles, from: number, to: number) {
  const [start, end] = [placeOf(tiles, from), placeOf(tiles, to)]
  return {x: end.x - start.x, y: end.y - start.y}
}

/** How far from its place a dragged tile is drawn, within the grid, and the place that is nearest to it. */
export function dragged(tiles: Tiles, from: number, {dx, dy}: Moved) {
  const {columns, width, heights} = tiles
  const last = heights.length - 1
  const start = placeOf(tiles, from)
  const x = within(start.x + dx, (columns - 1) * width)
  const y = within(start.y + dy, placeOf(tiles, last).y)
  const firstOfRow = heights.findIndex((height, index) => y <= placeOf(tiles, index).y + height / 2)
  const nearest = firstOfRow + Math.round(x / width)
  return {offset: {x: x - start.x, y: y - start.y}, to: Math.min(nearest, last)}
}
