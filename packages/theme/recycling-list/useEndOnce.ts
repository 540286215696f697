import {useEffect, useRef} from 'react'
import {entriesIn, type GivenList, placesIn} from '../entries'

type EndOfRows<Row> = {
  rows: GivenList<Row>
  /** Of all pages. */
  total?: number | null
  /** What tells rows without an `id` apart. */
  keyOf?: ((row: Row, index: number) => string) | null
  /** An owner who is busy with a query hears of the end afterwards. */
  loading?: boolean
  /** None while there are no more rows to come. */
  onEnd?: () => void
}

/**
 * The recycling list tells its end anew for every copy of the rows; an owner would skip pages, or ask without end.
 * An end is known by its rows' keys: another sorting has an end of its own, a row that is typed into hasn't.
 */
export function useEndOnce<Row>({rows, total, keyOf, loading = false, onEnd}: EndOfRows<Row>) {
  const places = placesIn(rows)
  const keys = entriesIn(rows).map((row, index) => (row as {id?: unknown}).id ?? keyOf?.(row, places[index]))
  const end = `${rows?.length} of ${total}: ${keys}`
  const toldAt = useRef<string>(undefined)
  const missedAt = useRef<string>(undefined)
  const forget = () => {
    toldAt.current = undefined
  }
  if (toldAt.current !== end) forget()
  function tellEnd() {
    if (!rows?.length) return
    if (loading) missedAt.current = end
    else if (onEnd && toldAt.current !== end) {
      toldAt.current = end
      onEnd()
    }
  }
  // Rows that don't fill the list bring its end into view before the query that loaded them has ended.
  useEffect(() => {
    if (loading || missedAt.current !== end) return
    missedAt.current = undefined
    tellEnd()
  })
  return {tellEnd, forget}
}
