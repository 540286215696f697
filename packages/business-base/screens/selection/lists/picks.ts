import type {OrderDetailLine, SelectRouteParams} from '@tamo/core/selection'
import {deepCopy, isKey, recordsIn} from '@tamo/core/utilities'
import type {Row} from './listModel'

/** What is picked on a screen. Each operation gives the picks after it. */
export type Picks = {
  has(row: Row): boolean
  count: number
  /** Whether "全选" is ticked over these rows. */
  isAll(rows: Row[]): boolean
  tap(row: Row): Picks
  tapAll(rows: Row[]): Picks
  /** Hears of each list that is shown: some callers keep only the ids of what they have picked. */
  meet?(rows: Row[]): Picks
  /** For the caller. */
  result(): object
}

type Pick = {id: unknown; record?: Row}

/** How the picked stores, people and the like go back: `name` has the record, `<name>Id` its id. */
type Party = {name: string; idKey?: string; isMultiple?: boolean}

/** A new record each time: its caller takes that for a new pick, also of the same row. */
export const pair = ({name, idKey = 'id'}: Party, row: Row) => ({[`${name}Id`]: row[idKey], [name]: {...row}})

const listOf = (value: unknown) => [value].flat()

/** An empty record or text stands for none. */
export function earlierPicks({selectedId, selected}: SelectRouteParams): Pick[] {
  const records = listOf(selected) as (Row | undefined)[]
  return listOf(selectedId)
    .map((id, place) => ({id, record: Object.keys(records[place] ?? {}).length ? records[place] : undefined}))
    .filter(({id}) => isKey(id))
}

/** One store, person or the like, or several. */
export function partyPicks(party: Party, picks: Pick[]): Picks {
  const {name, idKey = 'id', isMultiple} = party
  // Some callers keep the id of a single one as a text.
  const keyOf = (id: unknown) => (isMultiple ? id : String(id))
  const ids = new Set(picks.map(({id}) => keyOf(id)))
  const has = (row: Row) => isKey(row[idKey]) && ids.has(keyOf(row[idKey]))
  const isAll = (rows: Row[]) => picks.length > 0 && picks.length === rows.length
  const picksOf = (rows: Row[]) => rows.filter(row => isKey(row[idKey])).map(row => ({id: row[idKey], record: row}))
  const after = (next: Pick[]) => partyPicks(party, next)
  return {
    has,
    count: picks.length,
    isAll,
    tap(row) {
      if (!has(row)) return after([...(isMultiple ? picks : []), ...picksOf([row])])
      return after(picks.filter(({id}) => keyOf(id) !== keyOf(row[idKey])))
    },
    tapAll: rows => after(isAll(rows) ? [] : picksOf(rows)),
    meet(rows) {
      const found = new Map(picksOf(rows.filter(has)).map(pick => [keyOf(pick.id), pick]))
      return after(picks.map(pick => (pick.record ? pick : (found.get(keyOf(pick.id)) ?? pick))))
    },
    result() {
      const records = picks.map(({id, record}) => ({[idKey]: id, ...record}))
      return isMultiple ? {[`${name}Id`]: picks.map(({id}) => id), [name]: records} : pair(party, records[0])
    },
  }
}

const isOrdered = ({deleted}: OrderDetailLine) => deleted === 0
const idsOf = (lines: {item_id?: unknown}[]) => new Set(lines.map(({item_id}) => item_id))

/** The lines of the caller's order, in a copy. With `addsOnly` nothing that the caller has brought along can be taken out. */
export function orderPicks(given: OrderDetailLine[] | undefined, addsOnly = false): Picks {
  const own = idsOf(recordsIn(given))

  function picksOf(lines: OrderDetailLine[]): Picks {
    const [ordered, known] = [idsOf(lines.filter(isOrdered)), idsOf(lines)]
    const has = (row: Row) => ordered.has(row.item_id)
    const isAll = (rows: Row[]) => rows.length > 0 && rows.every(has)

    function add(rows: Row[]) {
      const added = new Map(rows.filter(row => !has(row)).map(row => [row.item_id, row]))
      const fresh = [...added.values()].filter(({item_id}) => !known.has(item_id))
      return picksOf([
        ...lines.map(line => (added.has(line.item_id) ? {...line, deleted: 0} : line)),
        ...fresh.map(row => ({...(deepCopy(row) as OrderDetailLine), deleted: 0, isNew: true})),
      ])
    }

    function remove(rows: Row[]) {
      const gone = idsOf(rows)
      if (addsOnly) return picksOf(lines.filter(({item_id}) => own.has(item_id) || !gone.has(item_id)))
      return picksOf(lines.map(line => (gone.has(line.item_id) ? {...line, deleted: 1} : line)))
    }

    return {
      has,
      count: addsOnly ? lines.length : lines.filter(isOrdered).length,
      isAll,
      tap: row => (has(row) ? (addsOnly ? picksOf(lines) : remove([row])) : add([row])),
      tapAll: rows => (isAll(rows) ? remove(rows) : add(rows)),
      result: () => ({list: lines}),
    }
  }

  return picksOf(deepCopy(recordsIn(given)))
}
