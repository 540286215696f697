/*
 * Asks the ERP service for goods, categories and brands and shapes the answers for lists and
 * selectors. The requests share ask, which builds the address from a subject, so 'brand.find'
 * becomes its ending.
 */
import {dataOf, ErpHttp, type PageResult, type SortOrder} from '@tamo/core/requests'
import {isKey, recordsIn} from '@tamo/core/utilities'
import {entriesIn} from '@tamo/theme/entries'

export type Goods = {
  id: number
  name?: string
  code?: string
  unit?: string
  price?: number
  num?: number
  money?: number
  /** Packs in stock. */
  stock?: number
  bar_code?: string
  item_spec?: string
  brand?: string
  category_name?: string
  tax_rate?: number
  shelf_life?: number
  state?: 'ON_SALE' | 'SOLD_OUT'
}

/** What is absent or empty doesn't narrow the goods. */
export type GoodsSearch = {
  keyword?: string
  store_id?: number | string
  brands?: string[]
  tax_rates?: number[]
  states?: Goods['state'][]
  min_price?: number | string
  max_price?: number | string
  /** The first and the last day, as "YYYY-MM-DD". */
  create_date?: string[]
  sort?: SortOrder
}

type Category = {id: number; name?: string; parent_id?: number}
type Value = string | number
type Asked = {pageNum: number; pageSize: number; categoryOne?: Value; categoryTwo?: Value}

const ask = <Data>(subject: string, body = {}) =>
  dataOf(ErpHttp.post<Data>(`/erp-mdm/qel.erp.item.${subject}`, body, {callerTells: true}))

const optionOf = ({id, name}: Category) => ({label: name, value: id})

/**
 * Builds two levels from a flat list: groups have the parent 0, children have a group's id as
 * parent. From ids 1, 2 and 3 with parents 0, 1 and 2 comes group 1 with child 2; 3 lies too deep
 * and is left out.
 */
export async function goodsCategories() {
  const all = recordsIn(await ask<Category[]>('class.find'))
  const below = (id: number) => all.filter(({parent_id}) => parent_id === id)
  return below(0).map(group => ({...optionOf(group), children: below(group.id).map(optionOf)}))
}

export const goodsBrands = async () =>
  entriesIn(await ask<string[]>('brand.find')).map(label => ({label, value: label}))

/**
 * Renames the paging fields and passes the rest of the search on unchanged. A sort without a
 * direction counts as none.
 */
export function goodsPage({pageNum, pageSize, sort, categoryOne, categoryTwo, ...search}: Asked & GoodsSearch) {
  // The finer category wins: 1 and 2 ask for [2] alone. The entry 全部 has no value, so it can't
  // supply a category.
  const category = categoryTwo ?? categoryOne
  return ask<PageResult<Goods>>('short.page', {
    ...search,
    page_number: pageNum,
    page_size: pageSize,
    category_ids: isKey(category) ? [category] : undefined,
    orders: sort?.direction ? [sort] : [],
  })
}
