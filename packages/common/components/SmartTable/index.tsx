import type {SortOrder} from '@tamo/core/requests'
import {entriesIn, placesIn} from '@tamo/theme/entries'
import {keysOf} from '@tamo/theme/recycling-list/keys'
import {useMemo, useState} from 'react'
import {Table} from './Table'
import {TableContext} from './TableContext'
import type {Row, SmartTableProps} from './types'

/** Also without the holes in the groups. */
function columnsIn(columns: SmartTableProps['columns']) {
  const places = placesIn(columns)
  return entriesIn(columns).map((column, at) => {
    const group = column.group && entriesIn(column.group)
    return {...column, group, number: places[at]}
  })
}

/** A state that starts anew whenever the caller passes something else. */
function useGiven<Value>(given: Value) {
  const [state, setState] = useState({given, value: given})
  if (state.given !== given) setState({given, value: given})
  return [state.value, (value: Value) => setState({given, value})] as const
}

/** What each row is known by, wherever sorting puts it. */
function useKeys(given: Row[], shown: Row[]) {
  const keys = useMemo(() => {
    const inOrder = keysOf(given)
    return new Map(given.map((row, place) => [row, inOrder[place]]))
  }, [given])
  return useMemo(() => keysOf(shown, row => keys.get(row)), [keys, shown])
}

/**
 * The data grid, which remote applications know as `SmartTableV2`. Where its height is limited, it scrolls under its
 * header and draws only the rows in sight; elsewhere it is as high as all of them.
 */
export function SmartTable({
  dataSource: givenRows,
  columns: givenColumns,
  selfOrder,
  setSelfOrder,
  ...table
}: SmartTableProps) {
  const rows = useMemo(() => entriesIn(givenRows), [givenRows])
  const originColumns = useMemo(() => columnsIn(givenColumns), [givenColumns])
  const [dataSource, setDataSource] = useGiven(rows)
  const [columns, setColumns] = useGiven(originColumns)
  const [orders, setOrders] = useGiven((selfOrder ?? undefined) as SortOrder | undefined)
  // A sorted table counts its rows as they stand.
  const places = dataSource === rows ? placesIn(givenRows) : undefined
  const keys = useKeys(rows, dataSource)
  return (
    <TableContext
      value={{places, dataSource, setDataSource, columns, setColumns, originColumns, orders, setOrders, setSelfOrder}}
    >
      <Table {...table} keys={keys} />
    </TableContext>
  )
}
