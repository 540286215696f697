import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useMemo, useState} from 'react'

export type Checked = {item_id?: unknown; quantity?: unknown; money?: unknown}

/** Each new list of entries is written into the rows that are there then, and stays in them until they are replaced. */
export function useCheckedRows<Row>(rows: Row[], checkedList: GivenList<Checked>) {
  const [written, setWritten] = useState({checkedList, copies: new Map<Row, Row>()})

  if (written.checkedList !== checkedList) {
    const entries = new Map(entriesIn(checkedList).map(entry => [entry.item_id, entry]))
    const copyOf = (row: Row): Row => {
      const shown = written.copies.get(row) ?? row
      const entry = entries.get((row as Checked).item_id)
      return entry ? {...shown, quantity: entry.quantity, money: entry.money} : shown
    }
    setWritten({checkedList, copies: new Map(rows.map(row => [row, copyOf(row)]))})
  }

  return useMemo(() => rows.map(row => written.copies.get(row) ?? row), [rows, written])
}
