import type {SortOrder} from '@tamo/core/requests'
import type {Given, GivenList, GivenRecord, GivenValue} from '@tamo/theme/entries'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'

export type Row = GivenRecord

export type SubColumn = {
  /** The field of a row that the column shows. */
  code?: string
  name?: ReactNode
  width?: number
  /** "left" or "right"; anything else is the centre. */
  align?: string | null
  /** Without them the header takes no press. */
  features?: {sortable?: boolean; openSetting?: boolean} | null
  render?(value: GivenValue, row: Row, rowIndex: number): ReactNode
}

export type SmartTableColumn = SubColumn & {
  /** Its place in the caller's list. The table sets it, and knows the column by it. */
  number?: number
  /** Stays at the left edge. */
  lock?: boolean
  hide?: boolean
  bold?: boolean
  isShowShadow?: boolean
  style?: StyleProp<ViewStyle>
  /** Columns under this one's name. */
  group?: SubColumn[] | null
}

/** The keys of the rows that a person has touched, and whether the table has moved since the last touch began. */
export type Touches = {rows: Set<string>; scrolled: boolean}

export type TableProps = {
  /** Stays in sight under the header. */
  totalData?: Row | null
  onRowPress?(row: GivenValue, code: string): void
  /** Whether the locked columns can be dragged too. */
  fixColScroll?: boolean
  rowDifferentColor?: boolean
  styles?: StyleProp<ViewStyle>
  headerContainerStyle?: StyleProp<ViewStyle>
  headerCellStyle?: StyleProp<ViewStyle>
  headerTitleStyle?: StyleProp<TextStyle>
  rowCellStyle?: StyleProp<ViewStyle>
  /** For the last row. */
  lastCellContainerStyle?: StyleProp<ViewStyle>
}

export type SmartTableProps = TableProps & {
  dataSource?: GivenList<Row>
  columns?: GivenList<SmartTableColumn>
  /** The caller sorts: it hears the order, by the column's name, and the rows stay as they are. */
  setSelfOrder?(order: Required<SortOrder>): void
  selfOrder?: Given<SortOrder> | null
  /** These three are taken and left unused. */
  onRefresh?: unknown
  setIsScroll?: unknown
  refresh?: boolean
}
