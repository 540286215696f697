/*
 * Checks and numbers what stores order, and lists the orders made here before the seeded ones.
 * Both ways of saving first look for a fault and refuse with its text, so nothing faulty is kept.
 * What is kept lives in memory under the request id, as long as the service does.
 */
import {dayjs} from '@tamo/core/dates/dayjs'
import {pageOf, serves} from './directories'
import {listIn, withId} from './goods'
import {type Call, ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {stores} from './seed/directories'
import {batchesOf} from './seed/goods'
import {storeOrders} from './seed/storeOrders'
import {suppliers} from './seed/supplyChain'

type Fields = Call['body']

/**
 * Negated so that NaN counts as different: a plain test for 0.01 or more would let it pass. The
 * margin absorbs rounding, so 10 and 10.004 agree while 10 and 10.02 don't.
 */
const differ = (one: number, other: unknown) => !(Math.abs(one - Number(other)) < 0.01)

/** A line that is sent alone has no store. */
function faultIn({item_id, batch_number, price, quantity, money}: Fields, store?: unknown) {
  const item = withId(item_id)
  if (!item) return '商品不存在'
  if (!serves(item.id, store)) return `${item.name}：此门店不能订货`
  if (batch_number && !batchesOf(item).some(batch => batch.batch_number === batch_number))
    return `${item.name}：批次已没有库存`
  // Only a line within an order needs a quantity. The negation also refuses text that is no
  // number.
  if (store && !(Number(quantity) > 0)) return `${item.name}：数量须大于 0`
  // A price of 12.5 and a quantity of 4 need 50. Money that is no number ends here, so the limit
  // below always compares numbers.
  if (differ(Number(price) * Number(quantity), money)) return '金额与单价、数量不符'
  if (Number(money) > 1_000_000) return '单行金额不能超过 100 万元'
}

/**
 * Goes from the outside in and gives the first fault, or undefined when the order is fine.
 */
function faultInOrder({store_id, supplier_id, money, ...order}: Fields) {
  const lines = listIn<Fields>(order.lines)
  if (!stores.some(({id}) => id === store_id)) return '门店不存在'
  if (!suppliers.some(({id}) => id === supplier_id && serves(id, store_id))) return '该供应商不向此门店供货'
  if (!lines.length) return '订单没有商品'
  // A line's own fault wins over a wrong total, which may just follow from it.
  const fault = lines.map(line => faultIn(line, store_id)).find(Boolean)
  const sum = lines.reduce((total, line) => total + Number(line.money), 0)
  return fault ?? (differ(sum, money) ? '合计与明细不符' : undefined)
}

/** What the list and the detail show of a whole order. */
const contentOf = ({store_id, supplier_id, money, lines}: Fields) => ({
  store_id: Number(store_id),
  supplier_id: Number(supplier_id),
  store_name: stores.find(({id}) => id === store_id)?.store_name,
  money: Number(money),
  lines: listIn<Fields>(lines).map(({item_id, unit, quantity, money, batch_number, memo}) => ({
    id: Number(item_id),
    name: withId(item_id)?.name ?? '',
    unit: String(unit ?? ''),
    quantity: Number(quantity),
    money: Number(money),
    batch_number: batch_number as string | undefined,
    memo: memo as string | undefined,
  })),
})

/** What stores order: single lines, and whole orders. */
export function createStoreOrders({guarded}: Identity): Service {
  // No entry is ever removed, so the size plus one is always a new number.
  const lines = new Map<unknown, string>()
  const orders = new Map<unknown, (typeof storeOrders)[0]>()
  const numbered = (count: number) => String(count).padStart(6, '0')
  return guarded({
    '/erp/qel.erp.storeorder.page'({body}, {profile}) {
      // A map keeps a key's first position even when its value is replaced, so an order that is
      // sent again doesn't move up. The seeded orders end yesterday and therefore come last.
      const newestFirst = [...[...orders.values()].reverse(), ...storeOrders]
      // A supplier sees its orders from all stores, anybody else those of the store they name.
      const isWanted = ({store_id, supplier_id}: (typeof storeOrders)[0]) =>
        profile.supplier ? supplier_id === profile.supplier.id : store_id === Number(body.operator_store_id)
      return pageOf(newestFirst.filter(isWanted), body)
    },
    '/erp/qel.erp.storeorder.line.save'({body}) {
      const fault = faultIn(body)
      if (fault) return refuse(400, fault)
      // Without a request, each is another one.
      const request = body.request_id || {}
      // The same request finds its number again: the first gets DH000001, and so does its
      // repetition.
      const fid = lines.get(request) ?? `DH${numbered(lines.size + 1)}`
      lines.set(request, fid)
      return ok({fid, money: Number(body.money)})
    },
    '/erp/qel.erp.storeorder.save'({body}) {
      const fault = faultInOrder(body)
      if (fault) return refuse(400, fault)
      // One that comes again, because its answer got lost, takes the place of the first.
      const {fid, create_time} = orders.get(body.request_id) ?? {
        fid: `CG${numbered(orders.size + 1)}`,
        create_time: dayjs().format('YYYY-MM-DD HH:mm'),
      }
      // The number and time stay, but the content is the new one and the state starts over.
      orders.set(body.request_id, {fid, create_time, state: '待审核', ...contentOf(body)})
      return ok({fid, money: body.money})
    },
  })
}
