import type {OrderLineForm} from '@tamo/common'
import {countedPage, dataOf, ErpHttp, type PageReply, type RequestOptions} from '@tamo/core/requests'

export type Goods = Pick<
  OrderLineForm,
  'unit' | 'ratio' | 'price' | 'basic_price' | 'basic_purchase_price' | 'tax_rate'
> & {
  id: number
  name?: string
  code?: string
} & {[Use in (typeof uses)[number] as `${Use}_unit`]?: string | null} & {
  [Use in (typeof uses)[number] as `${Use}_ratio`]?: number | null
}

const uses = ['delivery', 'purchase', 'stock', 'wholesale'] as const

/** Some records tell what a unit holds only where the goods are delivered, bought or sold in it. */
export function withRatio(goods: Goods): Goods {
  const use = uses.find(use => goods[`${use}_unit`] === goods.unit && goods[`${use}_ratio`])
  return goods.ratio || !use ? goods : {...goods, ratio: goods[`${use}_ratio`]}
}

export type Batch = {
  batch_number?: string
  expire_date?: string
  unit?: string
  ratio?: number
  quantity?: number
  /** Of one `unit`. */
  cost_price?: number
  basic_price?: number
  basic_stock_quantity?: number
}

export type Line = OrderLineForm & {item_id: number; batch_number?: string}

export const goodsPath = '/erp-mdm/qel.erp.item.short.page'

const rowsAt = async <Row>(path: string, body: object, options?: RequestOptions) =>
  countedPage(await dataOf(ErpHttp.post<PageReply<Row>>(path, body, options)), 0).rows

export const firstGoods = (_: unknown, options?: RequestOptions) =>
  rowsAt<Goods>(goodsPath, {page_number: 0, page_size: 1}, options)

export const findBatches = (body: {item_id: number}, options?: RequestOptions) =>
  rowsAt<Batch>('/erp/qel.erp.stock.batch.find', body, options)

/** A line that comes again under the same request takes the place of the first. */
export const saveLine = (line: Line, request_id: string) =>
  dataOf(ErpHttp.post('/erp/qel.erp.storeorder.line.save', {...line, request_id}))
