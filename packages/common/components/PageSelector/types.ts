import type {GivenRecord, GivenValue} from '@tamo/theme/entries'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import type {RowInfo} from '../ListItem/SingleCustomListItem'

/** Any record of a service; `formater` names its key and its label. */
export type SelectionRecord = GivenRecord

/** The parameters of the route "pageSelector". Without `Row`, each handler names the records as it likes. */
export type PageSelectorParams<Row = GivenValue> = {
  /** "small": given, or one request of up to 1,000 records; "large": page by page. None: an empty screen. */
  mode?: 'small' | 'large' | (string & {})
  multiple?: boolean
  /** Only shows `selectedList`. */
  look?: boolean
  /** One pick among rows that `renderItem` draws. */
  singleLook?: boolean
  title?: string
  url?: string
  /** In the place of the first request of a "small" selector. */
  lists?: Row[] | null
  /** Laid over the request's own fields and over `argument`. */
  extraParams?: object
  /** Further fields of a single selector's request. */
  argument?: object
  /** "id" and "label" when absent. */
  formater?: {uniqKey?: string; labelKey?: string}
  /** A cleared form field hands over "". */
  selectedList?: Row[] | '' | null
  onSelect?(records: Row[]): void

  // Several of a short list.
  /** Where "确定" leads, in the place of going back. */
  callBackRoute?: string
  /** In the place of the header's way back. */
  onBack?(): void
  placeholder?: string
  /** The list to look at has no search unless this is false. */
  hideSearch?: boolean
  isReset?: boolean
  /** The records are customers: they show status and phone, and a mobile number is searched as one. */
  client?: boolean
  /** Tags for `user_type`, and the count on "确定". */
  showTag?: boolean

  // Several of a long list.
  /** True leaves "全选" out. */
  showAll?: boolean
  fontStyle?: StyleProp<TextStyle>
  /** No effect: the list begins with as many rows as fill it. */
  initialNum?: number

  // With `singleLook`.
  renderItem?(row: RowInfo<Row>): ReactNode
  /** In the place of the request. */
  fetchData?(body: GivenRecord): Promise<Row[] | null | undefined>
  /** Its text; without it a tap confirms. */
  confirmButton?: string
  /** Picked at first; 0 counts as none. */
  selectIndex?: number
  keyword?: string
}

export type SelectorProps = {params: PageSelectorParams}
