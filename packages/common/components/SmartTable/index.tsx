import {useState} from 'react'
import {Table} from './Table'
import {TableContext} from './TableContext'
import type {SmartTableProps} from './types'

const none: never[] = []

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
export function SmartTable({dataSource: rows, columns: given, selfOrder, setSelfOrder, ...table}: SmartTableProps) {
  const originColumns = given ?? none
  const [dataSource, setDataSource] = useGiven(rows ?? none)
  const [columns, setColumns] = useGiven(originColumns)
  const [orders, setOrders] = useGiven(selfOrder)
  return (
    <TableContext
      value={{dataSource, setDataSource, columns, setColumns, originColumns, orders, setOrders, setSelfOrder}}
    >
      <Table {...table} />
    </TableContext>
  )
}
