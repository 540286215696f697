import type {SortOrder} from '@tamo/core/requests'
import {createContext} from 'react'
import type {Row, SmartTableColumn} from './types'

type TableState = {
  /** In the order in which they are shown. */
  dataSource: Row[]
  /** Of the rows in the caller's list. */
  places?: number[]
  /** Hidden ones included. */
  columns: SmartTableColumn[]
  /** As the caller passed them. */
  originColumns?: SmartTableColumn[]
  orders?: SortOrder
  setSelfOrder?(order: SortOrder): void
  setOrders?(order: SortOrder): void
  setDataSource?(rows: Row[]): void
  setColumns?(columns: SmartTableColumn[]): void
}

export const TableContext = createContext<TableState>({dataSource: [], columns: []})
