// The start of the app creates the registry; a module that is loaded on its own makes do with a fresh one.
const registry = () => {
  globalThis.__TAMO_STORES__ ??= {}
  return globalThis.__TAMO_STORES__
}

/** The store that remote applications find under the key. */
export const published = (key: string) => registry()[key]

export function publish<Store>(key: string, store: Store): Store {
  registry()[key] = store
  return store
}
