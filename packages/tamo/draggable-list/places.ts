const sum = (heights: number[]) => heights.reduce((total, height) => total + height, 0)

/** How far a row can go each way before it leaves the list's sight. */
export type Reach = {up: number; down: number}

/** Where a row that is dragged by `dy` is drawn, within the rows, and the place it takes: past the middle of each it passes. */
export function dragged(heights: number[], from: number, dy: number, reach?: Reach) {
  const step = dy < 0 ? -1 : 1
  const ahead = dy < 0 ? heights.slice(0, from).reverse() : heights.slice(from + 1)
  const sight = Math.max(reach?.[dy < 0 ? 'up' : 'down'] ?? Number.POSITIVE_INFINITY, 0)
  const way = Math.min(Math.abs(dy), sum(ahead), sight)
  let to = from
  let passed = 0
  for (const height of ahead) {
    if (way <= passed + height / 2) break
    passed += height
    to += step
  }
  return {offset: way * step, to}
}
