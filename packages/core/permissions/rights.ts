import type {Authority} from '@tamo/core/session'

const pairKey = (path: string, action: string, system?: string) => JSON.stringify([path, action, system])

function indexRights(list: Authority[]) {
  const ids = new Set<unknown>()
  const pairs = new Set<string>()
  for (const {id, path, action, app_type} of list) {
    ids.add(id)
    pairs.add(pairKey(path, action)).add(pairKey(path, action, app_type))
  }
  return {
    list,
    length: list.length,
    hasId: (id: number) => ids.has(id),
    hasPair: (path: string, action: string, system?: string) => pairs.has(pairKey(path, action, system || undefined)),
  }
}

let last = indexRights([])

/** A menu asks hundreds of questions about one list; it is sorted into an index at the first of them. */
export function rightsOf(list: Authority[]) {
  if (last.list !== list || last.length !== list.length) last = indexRights(list)
  return last
}
