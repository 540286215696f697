import {type ListNames, listIn, setListIn} from '@tamo/core/choices'
import {countedPage, dataOf, ErpHttp, type PageResult, type RequestOptions} from '@tamo/core/requests'
import type {Caller} from './SelectionList'
import type {PickedRow, Row} from './ticks'

/** Where the rows come from. */
export type RowSource = {
  postUrl?: string
  /** Further fields of the request. Where they are given, even none, the stores always come from the service. */
  postParams?: object
  /** The reply is the list itself, not a page. */
  returnKey?: unknown
}

export type StoreSelectParams = RowSource &
  ListNames & {
    /** The caller's state: it holds the picks and their setter. */
    model: object
    isMultiple?: boolean
    /** "goBack", or the name of the route to return to. */
    backRoute?: string
  }

export type StoreIdsParams = RowSource & {
  storeIds?: Row['id'][]
  /** On unless it is false. */
  isMultiple?: boolean
  /** `storeIds` once more, as some callers send it. */
  params?: object
  onSelect?: (result: {list: PickedRow[]; ids: Row['id'][]}) => void
}

export const callerOf = (params: StoreSelectParams): Caller => ({
  picks: listIn(params.model, params),
  isMultiple: params.isMultiple,
  take: picks => setListIn(params.model, params, picks),
  backRoute: params.backRoute,
})

/** Asks without paging. The form of the reply tells by itself what `returnKey` announces. */
export const rowsAt = async (path: string, body: object, options?: RequestOptions) =>
  countedPage(await dataOf(ErpHttp.post<PageResult<Row> | Row[]>(path, body, options)), 0).rows
