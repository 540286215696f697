/** Where a selector finds its caller's list, and the setter that takes the new one: both by name, on any store's state. */
export type ListNames = {listName: string; setListName: string}

export function listIn<Entry>(model: object | undefined, {listName}: ListNames): Entry[] {
  const list = (model as Record<string, unknown> | undefined)?.[listName]
  return Array.isArray(list) ? list : []
}

/** A link can open a selector without a model; then nobody waits for the list. */
export const setListIn = (model: object | undefined, {setListName}: ListNames, list: unknown[]) =>
  (model as Record<string, (list: unknown[]) => void> | undefined)?.[setListName](list)
