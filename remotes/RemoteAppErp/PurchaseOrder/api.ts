import {dataOf, ErpHttp, reloadLists} from '@tamo/core/requests'
import {type Order, orderedLines, totalOf} from './useOrder'

export const saveOrder = (order: Order) =>
  dataOf(
    ErpHttp.post('/erp/qel.erp.storeorder.save', {
      request_id: order.request,
      store_id: order.store?.id,
      supplier_id: order.supplier?.id,
      money: totalOf(order),
      lines: orderedLines(order).map(({item_id, batch, unit, ratio, price, quantity, money, memo}) => ({
        ...{item_id, unit, ratio, price, quantity, money, memo},
        batch_number: batch?.batch_number,
      })),
    }),
  ).finally(reloadLists)
