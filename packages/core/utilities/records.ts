/** Records in a saved order of names; those that the order doesn't name follow. */
export function sortFunc<T extends {name?: unknown}>(
  list?: readonly T[] | null,
  order?: readonly {name?: unknown}[] | null,
): T[] {
  const records = list ?? []
  const names = (order ?? []).map(({name}) => name)
  const ordered = names.map(name => records.find(record => record.name === name)).filter(record => record !== undefined)
  return [...ordered, ...records.filter(({name}) => !names.includes(name))]
}

/** Lists, plain records and dates are made anew at every depth; all else, such as a file of the browser, stays itself. */
export function deepCopy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(deepCopy) as T
  if (value instanceof Date) return new Date(value) as T
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, deepCopy(entry)])) as T
}
