import {useSyncExternalStore} from 'react'
import {createStore, type StateCreator, type StoreApi, type UseBoundStore} from 'zustand'

/**
 * `useStore` of zustand for selectors that give a new record at each look, which React would take for endless changes:
 * it asks them once for each state and drawing.
 */
export function useStore<State, Picked>({subscribe, getState}: StoreApi<State>, pick: (state: State) => Picked) {
  let seen: {state: State; picked: Picked} | undefined
  // New at each drawing, since a selector may read more than the store.
  const look = () => {
    const state = getState()
    if (seen?.state !== state) seen = {state, picked: pick(state)}
    return seen.picked
  }
  return useSyncExternalStore(subscribe, look)
}

/** Lists and plain records are made anew at every depth; a member that is worked out when it is read stays so. */
function anew<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(anew) as Value
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value
  const members = Object.getOwnPropertyDescriptors(value)
  for (const member of Object.values(members)) if ('value' in member) member.value = anew(member.value)
  return Object.defineProperties({}, members) as Value
}

/**
 * `create` of zustand for the stores that applications know. Whatever they write into its lists and records, each start
 * of the store is as the first one.
 */
export function create<State>(creator: StateCreator<State>): UseBoundStore<StoreApi<State>> {
  const store = createStore<State>((set, get, api) => {
    api.getInitialState = () => anew(start)
    const start = creator(set, get, api)
    return anew(start)
  })
  return Object.assign(<Picked>(pick = (state: State) => state as unknown as Picked) => useStore(store, pick), store)
}
