/** A list that came from outside: services write null for "none", and leave holes. */
export type GivenList<Entry> = readonly (Entry | null | undefined)[] | null | undefined

/**
 * A record of a known kind as services write it, at every depth: null for any field that may be absent, and words as
 * plain texts, which is all that an `interface` or a constant says of them.
 */
export type Given<Known> = Known extends (...given: never) => unknown
  ? Known
  : Known extends readonly (infer Entry)[]
    ? readonly (Given<Entry> | null | undefined)[] | null | undefined
    : Known extends object
      ? {[Name in keyof Known]: Given<Known[Name]> | (undefined extends Known[Name] ? null : never)}
      : Known extends string
        ? string
        : Known

/** A record that came from outside, or from an application: one that is declared as an `interface` fits, too. */
// biome-ignore lint/suspicious/noExplicitAny: `unknown` takes no `interface`, and `object` gives no field away.
export type GivenRecord = Record<string, any>

/** What a handler or a request gets, where only its owner can name it: the fields of a form, of a query, of a row. */
// biome-ignore lint/suspicious/noExplicitAny: `unknown` refuses each function that names what it gets.
export type GivenValue = any

const isThere = (entry: unknown) => entry !== null && entry !== undefined

const none: never[] = []

/** The entries that there are. A whole list stays the same one: others are worked out anew only when it changes. */
export function entriesIn<Entry>(list: GivenList<Entry> | false): Entry[] {
  if (!Array.isArray(list)) return none
  return (list.every(isThere) ? list : list.filter(isThere)) as Entry[]
}

/** For each of those entries its place in the list itself, which is what its owner knows it by. */
export const placesIn = (list: GivenList<unknown> | false): number[] =>
  Array.isArray(list) ? list.flatMap((entry, place) => (isThere(entry) ? place : [])) : none

/** The number of the entry at `place`. Where there is none it stays as it is: the entries may be on their way. */
export const rowAt = (places: number[], place: number) => (places.includes(place) ? places.indexOf(place) : place)
