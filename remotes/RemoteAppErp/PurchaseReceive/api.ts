import {dataOf, ErpHttp, type PageQuery, type PageResult, type RequestOptions, reloadLists} from '@tamo/core/requests'
import {entriesIn} from '@tamo/theme/entries'

type Head = {fid: string; supplier_name: string; create_time: string; state: 'WAITING' | 'RECEIVED'}
type Line = {item_id: number; name: string; unit: string; quantity: number; received?: number}

/** In the list; its figures are those of all lines. */
export type ReceiptRow = Head & {quantity: number; received: number}
export type Receipt = Head & {lines: Line[]}

export const findReceipts = (query: PageQuery, options?: RequestOptions) =>
  dataOf(ErpHttp.post<PageResult<ReceiptRow>>('/erp/qel.erp.purchasereceive.page', query, options))

export async function readReceipt(body: {fid: unknown}, options?: RequestOptions) {
  const receipt = await dataOf(ErpHttp.post<Receipt | null>('/erp/qel.erp.purchasereceive.read', body, options))
  // Until it has been received, a 0 is nobody's count.
  const lines = entriesIn(receipt?.lines).map(line =>
    receipt?.state === 'RECEIVED' || line.received ? line : {...line, received: undefined},
  )
  return receipt && {...receipt, lines}
}

/** After a refusal, too: somebody else may have changed what the list shows. */
export const saveReceipt = ({fid, lines}: Receipt) =>
  dataOf(ErpHttp.post('/erp/qel.erp.purchasereceive.save', {fid, lines})).finally(reloadLists)
