/*
 * Keeps the texts in localStorage under a common prefix, so that listing and clearing leave other
 * entries of the same origin alone.
 */
import type {KeyValueStore} from './types'

const prefix = 'app.'

const keys = () =>
  Object.keys(localStorage)
    .filter(key => key.startsWith(prefix))
    .map(key => key.slice(prefix.length))

export const keyValueStore: KeyValueStore = {
  getItem: async key => localStorage.getItem(prefix + key),
  setItem: async (key, text) => localStorage.setItem(prefix + key, text),
  removeItem: async key => localStorage.removeItem(prefix + key),
  getAllKeys: async () => keys(),
  clear: async () => {
    // keys() has copied the names beforehand, so removing entries during the loop skips none.
    for (const key of keys()) localStorage.removeItem(prefix + key)
  },
}
