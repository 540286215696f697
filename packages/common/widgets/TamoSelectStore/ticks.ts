import {toggled} from '@tamo/core/choices'
import {isKey} from '@tamo/core/utilities'

/** A store, an area or a label, with whatever else its service tells of it. */
export type Row = {id: number | string; store_name?: string; name?: string; label?: string; checked?: boolean}

export type Ticks = {
  /** The listed rows, each with its `checked`. */
  list: Row[]
  /** All that is ticked, listed or not. */
  picks: Row[]
  /** Rows whose own `checked` has counted; from then on it is up to the person. */
  met: ReadonlySet<string>
}

/** Some callers keep their ids as texts. */
export const keyOf = ({id}: Row) => String(id)

export const nameOf = (row: Row) => row.store_name ?? row.name ?? row.label ?? keyOf(row)

const keysOf = (rows: Row[]) => new Set(rows.map(keyOf))

const distinct = (rows: Row[]) => [...new Map(rows.map(row => [keyOf(row), row])).values()]

function without(rows: Row[], others: Row[]) {
  const keys = keysOf(others)
  return rows.filter(row => !keys.has(keyOf(row)))
}

/** The list of whoever has no store holds an empty record. */
export const opened = (picks: Row[]): Ticks => ({
  list: [],
  picks: distinct(picks.filter(({id}) => isKey(id))),
  met: new Set(),
})

/** Other rows are listed; what is ticked stays so. */
export function listed({picks, met}: Ticks, rows: Row[]): Ticks {
  const picked = keysOf(picks)
  const speaks = (row: Row) => row.checked !== undefined && !met.has(keyOf(row))
  const list = distinct(rows).map(row => ({...row, checked: speaks(row) ? !!row.checked : picked.has(keyOf(row))}))
  return {
    list,
    picks: [...without(picks, list), ...list.filter(row => row.checked)],
    met: new Set([...met, ...rows.filter(speaks).map(keyOf)]),
  }
}

export function ticked(ticks: Ticks, pressed: Row): Ticks {
  const key = keyOf(pressed)
  const same = (row: Row) => keyOf(row) === key
  return {
    ...ticks,
    list: ticks.list.map(row => (same(row) ? {...row, checked: !row.checked} : row)),
    picks: toggled(ticks.picks, pressed, {same}),
  }
}

export const isAll = ({list}: Ticks) => list.every(row => row.checked)

/** Concerns the listed rows only. */
export function allTicked(ticks: Ticks): Ticks {
  const checked = !isAll(ticks)
  const list = ticks.list.map(row => (row.checked === checked ? row : {...row, checked}))
  return {...ticks, list, picks: [...without(ticks.picks, list), ...(checked ? list : [])]}
}

export const asPick = (row: Row) => ({...row, checked: true, active: true, label: nameOf(row), value: row.id})

export type PickedRow = ReturnType<typeof asPick>

/** What the caller gets: first what isn't listed, then the rest in the order of the list. */
export const picksOf = ({list, picks}: Ticks) =>
  [...without(picks, list), ...list.filter(row => row.checked)].map(asPick)
