import {entriesIn} from '@tamo/theme/entries'
import type {StateCreator} from 'zustand'
import {textIn} from './fromOutside'

type Fields = Record<string, unknown>
/** Gives `held` to refuse the new value, and the very same value where it needs no mending. */
type Reader = (value: unknown, held?: unknown) => unknown
export type Readers = Record<string, Reader>

const list: Reader = value => (Array.isArray(value) ? entriesIn(value) : (value ?? []))
/** Of two days, either may be open: the other keeps its place. */
const pair: Reader = value => value ?? []
const record: Reader = value => value ?? {}

function readerFor([name, start]: [string, unknown]): [string, Reader][] {
  if (Array.isArray(start)) return [[name, name === 'dateArr' ? pair : list]]
  if (start && typeof start === 'object') return [[name, record]]
  return typeof start === 'string' && ['tel', 'name'].includes(name) ? [[name, textIn]] : []
}

export function readFields<Given extends object>(given: Given, readers: Readers, held: Fields = {}): Given {
  const mended = Object.entries(given).flatMap(([name, value]) => {
    const read = Object.hasOwn(readers, name) ? readers[name](value, held[name]) : value
    return Object.is(read, value) ? [] : [[name, read]]
  })
  return mended.length ? {...given, ...Object.fromEntries(mended)} : given
}

/**
 * For a store that remote applications set as well: what is a list or a record at first stays one, lists but for
 * `dateArr` have no empty members, `tel` and `name` are texts. All else is held as it comes. `own` reads further fields.
 */
export const readingFields = <Creator>(creator: Creator, own: Readers = {}) =>
  ((set, get, api) => {
    let readers: Readers = {}
    const read: typeof set = (next, replace) => {
      const held = get()
      set(readFields(typeof next === 'function' ? next(held) : next, readers, held), replace as false)
    }
    api.setState = read
    const start = (creator as StateCreator<Fields>)(read, get, api)
    readers = {...Object.fromEntries(Object.entries(start).flatMap(readerFor)), ...own}
    return start
  }) as StateCreator<Fields> as Creator
