import {applicationEvents} from '../events/applicationEvents'
import type {Rooms} from './types'

type Shared = Record<string, Record<string, {get(): Promise<() => unknown>}>>

declare const __webpack_init_sharing__: (scope: string) => Promise<void>
declare const __webpack_share_scopes__: Record<string, Shared>

/** React Native as applications find it: all is the app's own, but they remove only their own listeners. */
const forApplications = (reactNative: object) =>
  Object.defineProperties(
    {},
    {
      ...Object.getOwnPropertyDescriptors(reactNative),
      DeviceEventEmitter: {enumerable: true, value: applicationEvents()},
    },
  )

/** A scope of their own: on phones the app reads its packages from the default one. */
export const applicationScope = 'applications'

let fetchRooms: () => Promise<{default: Rooms}>
let shared: Promise<Shared> | undefined

export function offerRooms(rooms: typeof fetchRooms) {
  fetchRooms = rooms
}

async function share() {
  const [{default: rooms}] = await Promise.all([fetchRooms(), __webpack_init_sharing__('default')])
  const scope = {...__webpack_share_scopes__.default}
  for (const [name, load] of Object.entries(rooms)) {
    scope[name] = {'1.0.0': {get: () => load().then(room => () => room)}}
  }
  const {'react-native': versions} = scope
  const get = async () => {
    const read = await Object.values(versions)[0].get()
    return () => forApplications(read() as object)
  }
  scope['react-native'] = {'1.0.0': {get}}
  __webpack_share_scopes__[applicationScope] = scope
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
