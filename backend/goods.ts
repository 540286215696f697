import {holds, pageOf} from './directories'
import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {batchesOf, goods} from './seed/goods'

const withId = (wanted: unknown) => goods.find(({id}) => id === Number(wanted))

/** Goods, their stock batches, and the order lines written with them. */
export function createGoods({guarded}: Identity): Service {
  let lines = 0
  return guarded({
    '/erp-mdm/qel.erp.item.short.page'({body}) {
      const found = goods.filter(({name, code, bar_code}) => holds(body.keyword, name, code, bar_code))
      return pageOf(found, body)
    },
    '/erp/qel.erp.stock.batch.find'({body}) {
      const item = withId(body.item_id)
      return item ? ok(batchesOf(item)) : refuse(404, '商品不存在')
    },
    '/erp/qel.erp.storeorder.line.save'({body}) {
      if (!withId(body.item_id)) return refuse(404, '商品不存在')
      const [price, quantity, money] = [body.price, body.quantity, body.money].map(Number)
      if (!(Math.abs(price * quantity - money) < 0.01)) return refuse(400, '金额与单价、数量不符')
      if (money > 1_000_000) return refuse(400, '单行金额不能超过 100 万元')
      return ok({fid: `DH${String(++lines).padStart(6, '0')}`, money})
    },
  })
}
