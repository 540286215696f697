import {createStore} from 'zustand'
import type {SelectionRecord} from './types'

export type Selection = ReturnType<typeof createSelection>

/** The picks by key, in the order in which they were made. A store, so that each row hears only of its own tick. */
export function createSelection(first: SelectionRecord[], keyOf: (record: SelectionRecord) => string) {
  const keyed = (records: SelectionRecord[]) =>
    records.map(record => [keyOf(record), record] as const).filter(([key]) => key)
  const store = createStore(() => ({picks: new Map(keyed(first))}))
  const now = () => store.getState().picks
  const add = (records: SelectionRecord[]) => store.setState({picks: new Map([...now(), ...keyed(records)])})
  const clear = () => store.setState({picks: new Map()})
  return {
    store,
    clear,
    records: () => [...now().values()],
    tick(record: SelectionRecord, checked: boolean) {
      if (checked) return add([record])
      const picks = new Map(now())
      picks.delete(keyOf(record))
      store.setState({picks})
    },
    tickAll: (records: SelectionRecord[]) => (now().size === records.length ? clear() : add(records)),
  }
}
