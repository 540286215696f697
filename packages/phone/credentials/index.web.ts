import type {Credentials} from './types'

// A browser has no protected store: secrets last until the page goes.
const secrets = new Map<string, string>()

export const credentials: Credentials = {
  get: async name => secrets.get(name) ?? null,
  set: async (name, secret) => void secrets.set(name, secret),
  remove: async name => void secrets.delete(name),
}
