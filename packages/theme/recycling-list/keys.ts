/** A record is known by its `id`; one without an `id` by its place, under a name that no `id` has. */
function ownKey(row: unknown, index: number) {
  const {id} = Object(row)
  return id === undefined || id === null ? `key${index}` : `id${id}`
}

/** A record can come twice when it moves from one page to the next; under one key the list would leave a gap. */
export function keysOf<Row>(
  rows: readonly Row[],
  keyOf: (row: Row, index: number) => string | undefined = ownKey,
  places?: number[],
) {
  const seen = new Set<string>()
  return rows.map((row, index) => {
    const own = String(keyOf(row, places?.[index] ?? index))
    const key = seen.has(own) ? `${own} at ${index}` : own
    seen.add(key)
    return key
  })
}
