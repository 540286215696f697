import {dataOf, ErpHttp, reloadLists} from '@tamo/core/requests'
import {orderedLines} from './lines'
import {type Order, totalOf, useOrder} from './useOrder'

export async function saveOrder(order: Order) {
  const {noteSent, noteRefused, noteTaken} = useOrder.getState()
  const {request, store, supplier, lines} = order
  const sent = {request, store, lines, at: Date.now()}
  noteSent(sent)
  const reply = await ErpHttp.post('/erp/qel.erp.storeorder.save', {
    request_id: request,
    store_id: store?.id,
    supplier_id: supplier?.id,
    money: totalOf(order),
    lines: orderedLines(order).map(({item_id, batch, unit, ratio, price, quantity, money, memo}) => ({
      ...{item_id, unit, ratio, price, quantity, money, memo},
      batch_number: batch?.batch_number,
    })),
  }).finally(reloadLists)
  if (reply.code === 0) noteTaken(sent)
  else noteRefused(sent)
  return dataOf(reply)
}
