import {apart} from '@tamo/phone/faults/apart'
import {useSyncExternalStore} from 'react'
import {createStore, type StateCreator, type StoreApi, type create as zustandCreate} from 'zustand'

/**
 * `useStore` of zustand for selectors that give a new record at each look, which React would take for endless changes:
 * it asks them once for each state and drawing.
 */
export function useStore<State, Picked = State>(
  {subscribe, getState}: StoreApi<State>,
  pick = (state: State) => state as unknown as Picked,
) {
  let seen: {state: State; picked: Picked} | undefined
  // New at each drawing, since a selector may read more than the store.
  const look = () => {
    const state = getState()
    if (!seen || seen.state !== state) seen = {state, picked: pick(state)}
    return seen.picked
  }
  return useSyncExternalStore(subscribe, look)
}

/** `subscribe` of a store: a listener that throws ends neither the change, which may be a sign-out, nor what the others hear. */
export const subscribing =
  <State>({subscribe}: StoreApi<State>): StoreApi<State>['subscribe'] =>
  listener =>
    subscribe(apart(listener))

type Members = Record<string, unknown>

/** Elements, components and contexts of React are plain records, too, but no data. A context even holds itself. */
const hasMembers = (value: unknown): value is Members =>
  Array.isArray(value) ||
  (Boolean(value) && Object.getPrototypeOf(value) === Object.prototype && !('$$typeof' in (value as object)))

/** Lists and plain records are made anew at every depth; a member that is worked out when it is read stays so. */
export function anew<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(anew) as Value
  if (!hasMembers(value)) return value
  const members = Object.getOwnPropertyDescriptors(value)
  for (const member of Object.values(members)) if ('value' in member) member.value = anew(member.value)
  return Object.defineProperties({}, members) as Value
}

function isStill(value: unknown, start: unknown): boolean {
  if (!hasMembers(start)) return Object.is(value, start)
  const names = Object.keys(start)
  if (!hasMembers(value) || Object.keys(value).length !== names.length) return false
  return names.every(name => isStill(value[name], start[name]))
}

function storeOf<State>(creator: StateCreator<State>) {
  const store = createStore<State>((set, get, api) => {
    // Before middleware, which may let it take more than a listener.
    api.subscribe = subscribing(api)
    const start = creator(set, get, api)
    let given = anew(start)
    // Whoever watches a list takes another one for a change, so it is the same as long as nobody has written into it.
    api.getInitialState = () => {
      if (!isStill(given, start)) given = anew(start)
      return given
    }
    return given
  })
  return Object.assign(<Picked>(pick?: (state: State) => Picked) => useStore(store, pick), store)
}

/**
 * `create` of zustand for the stores that applications know. Whatever they write into its lists and records, each start
 * of the store is as the first one.
 */
export const create = (<State>(creator?: StateCreator<State>) =>
  creator ? storeOf(creator) : storeOf) as typeof zustandCreate
