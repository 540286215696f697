import type {Pages} from '@tamo/core/requests'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useMemo, useState} from 'react'

export type Checked = {item_id?: unknown; quantity?: unknown; money?: unknown}
type Entries = Map<unknown, Checked>

const none: Entries = new Map()
const byId = (list: GivenList<Checked>): Entries => new Map(entriesIn(list).map(entry => [entry.item_id, entry]))

function withEntry<Row>(row: Row, entries: Entries): Row {
  const entry = entries.get((row as Checked).item_id)
  return entry ? {...row, quantity: entry.quantity, money: entry.money} : row
}

/**
 * Each new list of entries is written into the rows that are there then, and stays in them until they are replaced.
 * Later rows take it too, unless the same `query` was asked anew since: then the service's quantities hold.
 */
export function useCheckedRows<Row>(
  {rows, loading}: Pick<Pages<Row>, 'rows' | 'loading'>,
  checkedList: GivenList<Checked>,
  query?: string,
) {
  const [written, setWritten] = useState({checkedList, entries: byId(checkedList), copies: new Map<Row, Row>()})
  const shown = useMemo(() => {
    const copyOf = (row: Row) => {
      const copy = written.copies.get(row) ?? withEntry(row, written.entries)
      // Applications also write into the rows that they are given.
      written.copies.set(row, copy)
      return copy
    }
    return rows.map(copyOf)
  }, [rows, written])
  const write = (entries: Entries) =>
    setWritten({checkedList, entries, copies: new Map(rows.map((row, at) => [row, withEntry(shown[at], entries)]))})

  const begins = loading === 'first'
  const [seen, setSeen] = useState({begins, query})
  if (seen.begins !== begins) {
    setSeen({begins, query})
    // Where there are no rows, such as after a failure, the service has told no quantities yet.
    if (begins && rows.length && seen.query === query) write(none)
  }
  if (written.checkedList !== checkedList) write(byId(checkedList))
  return shown
}
