import type {Authority} from '@tamo/core/session'

function indexRights(list: Authority[]) {
  // Services and menus write long ids as texts. As a number in code, such an id has lost its last digits.
  const ids = new Set<number | string>()
  const byPath = new Map<string, Authority[]>()
  for (const right of list) {
    ids.add(String(right.id)).add(Number(right.id))
    const others = byPath.get(right.path)
    if (others) others.push(right)
    else byPath.set(right.path, [right])
  }
  return {
    list,
    length: list.length,
    hasId: (id: number | string) => ids.has(id),
    hasPair: (path: string, action: string, system?: string) =>
      byPath.get(path)?.some(right => right.action === action && (!system || right.app_type === system)) ?? false,
  }
}

let last = indexRights([])

/** A menu asks hundreds of questions about one list; it is sorted into an index at the first of them. */
export function rightsOf(list: Authority[]) {
  if (last.list !== list || last.length !== list.length) last = indexRights(list)
  return last
}
