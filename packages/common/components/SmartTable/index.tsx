import {entriesIn, placesIn} from '@tamo/theme/entries'
import {useMemo, useState} from 'react'
import {Table} from './Table'
import {TableContext} from './TableContext'
import type {SmartTableProps} from './types'

/** Also without the holes in the groups. */
const columnsIn = (columns: SmartTableProps['columns']) =>
  entriesIn(columns).map(column => (column.group ? {...column, group: entriesIn(column.group)} : column))

/** A state that starts anew whenever the caller passes something else. */
function useGiven<Value>(given: Value) {
  const [state, setState] = useState({given, value: given})
  if (state.given !== given) setState({given, value: given})
  return [state.value, (value: Value) => setState({given, value})] as const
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
  const [orders, setOrders] = useGiven(selfOrder)
  // A sorted table counts its rows as they stand.
  const places = dataSource === rows ? placesIn(givenRows) : undefined
  return (
    <TableContext
      value={{places, dataSource, setDataSource, columns, setColumns, originColumns, orders, setOrders, setSelfOrder}}
    >
      <Table {...table} />
    </TableContext>
  )
}
