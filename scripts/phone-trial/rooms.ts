import type * as ReactNative from 'react-native'
import type * as Menus from '../../packages/common/config/remoteRoute'
import {offered} from '../build/shared.mjs'

type Shared = Record<string, Record<string, {get(): Promise<() => unknown>}>>
type Container = {init(shared: Shared): unknown}

export type RoomOf = <Room>(name: string) => Promise<Room>

/** Listens to what the host shares with a remote application, and gives those rooms afterwards. */
export function roomsOf(phone: object): RoomOf {
  let shared: Shared
  let container: Container | undefined
  Object.defineProperty(phone, 'RemoteAppBase', {
    get: () => container,
    set(loaded?: Container) {
      function init(given: Shared) {
        shared = given
        return loaded?.init(given)
      }
      container = loaded && {...loaded, init}
    },
  })
  return async <Room>(name: string) => (await Object.values(shared[name])[0].get())() as Room
}

/** All that applications import is on board, and what they set there is the app's own. */
export async function tryRooms(roomOf: RoomOf, press: (label: string) => void, shows: (text: string) => Promise<void>) {
  for (const name of offered()) await roomOf(name)
  // An application may bring a library whose native view another has named.
  const {requireNativeComponent} = await roomOf<typeof ReactNative>('react-native')
  requireNativeComponent('RNCWebView')
  const {useRemoteRouteStore} = await roomOf<typeof Menus>('@tamo/common/config/remoteRoute')
  useRemoteRouteStore.getState().setBiTabRoute([{title: '门店', children: [{title: '新报表', isHasAuth: true}]}])
  press('数据')
  await shows('新报表')
  // The tab that was left goes on.
  await shows('条重要待办')
}
