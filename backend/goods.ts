/*
 * Filters, sorts and pages the seed goods. The product list and the three order lists share
 * `find`; the order lists send their word as `keywords` and get 50 rows unless they name a size.
 * Batches are made from a goods entry when asked for, either for one item or as a flat list across
 * several.
 */
import {holds, pageOf, serves} from './directories'
import {type Call, ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {batchesOf, brands, categories, type Goods, goods} from './seed/goods'

/**
 * Takes "12" as well as 12; anything that isn't a number finds nothing.
 */
export const withId = (wanted: unknown) => goods.find(({id}) => id === Number(wanted))

export const listIn = <Entry>(field: unknown): Entry[] => (Array.isArray(field) ? field : [])

/** A condition that is absent or empty lets all pass. */
const among = (wanted: unknown, ...own: unknown[]) =>
  !listIn(wanted).length || listIn(wanted).some(one => own.includes(one))
/**
 * Both ends are included. A falsy bound is open, which covers the NaN that `Number` makes of an
 * absent price.
 */
const between = <Value>(own: Value, from?: Value, to?: Value) => (!from || own >= from) && (!to || own <= to)

function find(body: Call['body']) {
  // All conditions must hold, and an absent one holds for every item. With a store, the item goes
  // missing where the ids add up to a multiple of 11: item 4 in store 7.
  const found = goods.filter(
    item =>
      holds(body.keyword, item.name, item.code, item.bar_code) &&
      among(body.category_ids, item.group_id, item.category_id) &&
      among(body.brands, item.brand) &&
      among(body.tax_rates, item.tax_rate) &&
      among(body.states, item.state) &&
      between(item.price, Number(body.min_price), Number(body.max_price)) &&
      between(item.create_date, ...listIn<string>(body.create_date)) &&
      serves(item.id, body.store_id),
  )
  // Only the first order counts.
  const {property, direction} = listIn<{property?: keyof Goods; direction?: string}>(body.orders)[0] ?? {}
  if (!property || !direction) return found
  const sign = direction === 'DESC' ? -1 : 1
  // Sorts the array that `filter` made, so `goods` keeps its own order. Comparing with > and <
  // suits text and numbers alike: 3 against 5 gives -1, and 1 when descending.
  return found.sort(
    ({[property]: one = 0}, {[property]: other = 0}) => sign * (Number(one > other) - Number(one < other)),
  )
}

/** What an order may hold. */
const forOrder = ({body}: Call) => pageOf(find({...body, keyword: body.keywords}), {pageSize: 50, ...body})

const withStock = (item: Goods) => ({
  ...item,
  stock: batchesOf(item).reduce((sum, {quantity}) => sum + quantity, 0),
})

/** Goods and their stock batches. */
export const createGoods = ({guarded}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.item.short.page': ({body}) => pageOf(find(body), body, withStock),
    '/erp-mdm/qel.erp.item.class.find': () => ok(categories),
    '/erp-mdm/qel.erp.item.brand.find': () => ok(brands),
    '/erp/qel.erp.stock.batch.find'({body}) {
      const item = withId(body.item_id)
      return item ? ok(batchesOf(item)) : refuse(404, '商品不存在')
    },
    '/erp/qel.erp.stock.detail.page'({body}) {
      const stores = listIn(body.store_ids)
      // Unknown ids drop out silently. With several stores, an item stays if at least one of them
      // has it.
      const wanted = listIn(body.item_ids)
        .flatMap(id => withId(id) ?? [])
        .filter(({id}) => !stores.length || stores.some(store => serves(id, store)))
      // One row for each batch, so paging and totals count batches, not goods.
      const batches = wanted.flatMap(item => {
        const {id, name, code, bar_code} = item
        return batchesOf(item).map(batch => ({id, name, code, bar_code, ...batch}))
      })
      return pageOf(batches, body)
    },
    '/erp/qel.erp.purchaseorder.item.page': forOrder,
    '/erp/qel.erp.returnorder.item.page': forOrder,
    '/erp/qel.erp.requestorder.app.item.page': forOrder,
  })
