import {entriesIn, type GivenList} from '@tamo/theme/entries'

/** The records of a list that came from outside: it may be none, and may hold other things. */
export const recordsIn = <Entry extends object>(list?: GivenList<Entry>): Entry[] =>
  entriesIn(list).filter(entry => typeof entry === 'object')

/** What may be drawn of a field that came from outside. */
export const textIn = (field: unknown) => (typeof field === 'string' || typeof field === 'number' ? String(field) : '')

/** Whether a field can tell its record from others. */
export const isKey = (field: unknown): field is number | string => field !== undefined && field !== null && field !== ''

/** Leaves out the fields that say nothing; 0, false and empty lists stay. */
export const removeEmpty = <T extends object>(record?: T | null) =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => isKey(value))) as Partial<T>
