import {personal} from '@tamo/core/session'
import type {GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import type {StoreApi, UseBoundStore} from 'zustand'
import {combine} from './combine'
import {publish, published} from './registry'
import {setters} from './setters'

/** A place as the location service tells it. */
type Position = {
  latitude?: number
  longitude?: number
  province?: string
  city?: string
  district?: string
  adcode?: string
  [detail: string]: GivenValue
}

const fields = {
  themeName: 'blue',
  isKmsFollowUser: {is_normal_client_follow: false, is_potential_clinet_follow: false},
  position: {} as Position,
  isH5Load: false,
  isLandscape: false,
}

const ownStore = create(
  combine({...fields, isVConsole: false, theme: 'light-content'}, (set, get) => ({
    ...setters(fields, set),
    setIsVconsole: (isVConsole: boolean) => set({isVConsole}),
    setTheme: () => set(({theme}) => ({theme: theme === 'light-content' ? 'dark-content' : 'light-content'})),
    getIconColor: () => (get().theme === 'dark-content' ? '#fff' : '#000'),
  })),
)

personal(ownStore, ({themeName, isKmsFollowUser}) => ({themeName, isKmsFollowUser}))

type SystemState = ReturnType<typeof ownStore.getState>
type SystemStore = UseBoundStore<StoreApi<SystemState>>

function sharedStore() {
  if (!published('system')) {
    publish('system', ownStore)
    console.log('Created new shared system store instance')
  }
  return published('system') as SystemStore
}

/**
 * The system store that the host and all remote applications share: the first one that was published, by whomever.
 * With a selector, a hook that gives the picked value; without one, the store.
 */
export function getSystemStore(): SystemStore
export function getSystemStore<Picked>(selector: (state: SystemState) => Picked): Picked
export function getSystemStore<Picked>(selector?: (state: SystemState) => Picked) {
  const store = sharedStore()
  return selector ? store(selector) : store
}

export const useSystemStore = getSystemStore
