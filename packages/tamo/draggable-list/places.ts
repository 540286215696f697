const sum = (heights: number[]) => heights.reduce((total, height) => total + height, 0)

/** Where a row that is dragged by `dy` is drawn, within the rows, and the place it takes: past the middle of each it passes. */
export function dragged(heights: number[], from: number, dy: number) {
  const step = dy < 0 ? -1 : 1
  const ahead = dy < 0 ? heights.slice(0, from).reverse() : heights.slice(from + 1)
  const way = Math.min(Math.abs(dy), sum(ahead))
  let to = from
  let passed = 0
  for (const height of ahead) {
    if (way <= passed + height / 2) break
    passed += height
    to += step
  }
  return {offset: way * step, to}
}

/** Which way another row steps aside: up (-1), down (1) or not at all. */
export function aside(index: number, from: number, to: number) {
  if (from < index && index <= to) return -1
  return to <= index && index < from ? 1 : 0
}

export function reordered<Item>(items: readonly Item[], from: number, to: number) {
  const rest = [...items]
  rest.splice(to, 0, ...rest.splice(from, 1))
  return rest
}
