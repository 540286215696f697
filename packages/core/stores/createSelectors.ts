import type {StoreApi, UseBoundStore} from 'zustand'
import {useShallow} from 'zustand/react/shallow'

type Selectors<State> = {[Name in keyof State]: () => State[Name]}

/** Adds `use` to a store: one hook for each member of its state, as in `store.use.dateType()`. */
export function createSelectors<State extends object>(store: UseBoundStore<StoreApi<State>>) {
  const names = Object.keys(store.getState()) as (keyof State)[]
  const use = Object.fromEntries(names.map(name => [name, () => store(useShallow(state => state[name]))]))
  return Object.assign(store, {use: use as Selectors<State>})
}
