import type {Rooms} from './types'

declare const __webpack_init_sharing__: (scope: string) => Promise<void>
declare const __webpack_share_scopes__: {default: Record<string, Record<string, {get(): Promise<() => unknown>}>>}

let fetchRooms: () => Promise<{default: Rooms}>
let shared: Promise<typeof __webpack_share_scopes__.default> | undefined

export function offerRooms(rooms: typeof fetchRooms) {
  fetchRooms = rooms
}

async function share() {
  const [{default: rooms}] = await Promise.all([fetchRooms(), __webpack_init_sharing__('default')])
  const scope = __webpack_share_scopes__.default
  for (const [name, load] of Object.entries(rooms)) {
    scope[name] = {'1.0.0': {get: () => load().then(room => () => room)}}
  }
  return scope
}

/** Reads a room before the first application asks for it. */
export async function readRoom(name: string) {
  await (await sharedScope())[name]['1.0.0'].get()
}

/** What containers find when they import something that they have in common with the app. */
export function sharedScope() {
  shared ??= share().catch(error => {
    shared = undefined
    throw error
  })
  return shared
}
