/** Which way another item steps aside: back (-1), on (1) or not at all. */
export function aside(index: number, from: number, to: number) {
  if (from < index && index <= to) return -1
  return to <= index && index < from ? 1 : 0
}

export function reordered<Item>(items: readonly Item[], from: number, to: number) {
  const rest = [...items]
  rest.splice(to, 0, ...rest.splice(from, 1))
  return rest
}
