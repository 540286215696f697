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
