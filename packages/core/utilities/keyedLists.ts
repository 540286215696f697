export type KeyedEntry = {key?: unknown}

type List<T> = readonly T[] | null | undefined

/** One entry for each key. The first one stays, the very record, and takes over the fields of the later ones. */
export function mergedArray<T extends KeyedEntry>(a: List<T>, b: List<T>): T[]
export function mergedArray<A extends KeyedEntry, B extends KeyedEntry>(
  a: List<A>,
  b: List<B>,
): ((A & Partial<B>) | (Partial<A> & B))[]
export function mergedArray<T extends KeyedEntry>(a: List<T>, b: List<T>): T[] {
  const entries = new Map<unknown, T>()
  for (const entry of [...(a ?? []), ...(b ?? [])]) {
    const first = entries.get(entry.key)
    if (first) Object.assign(first, entry)
    else entries.set(entry.key, entry)
  }
  return [...entries.values()]
}

/** The entries of b that a knows. */
export function filterBByA<T extends KeyedEntry>(a: List<KeyedEntry>, b: List<T>): T[] {
  const keys = new Set(a?.map(({key}) => key))
  const known = (b ?? []).filter(({key}) => keys.has(key))
  console.log('filterBByA', keys, known)
  return known
}

/** The entries of b, each filled up with what a has under its key. */
export function filterByCustomData<A extends KeyedEntry, B extends KeyedEntry>(
  a: List<A>,
  b: List<B>,
): (B | (A & B))[] {
  const known = new Map(a?.map(entry => [entry.key, entry]))
  return (b ?? []).map(entry => {
    const base = known.get(entry.key)
    return base ? {...base, ...entry} : entry
  })
}
