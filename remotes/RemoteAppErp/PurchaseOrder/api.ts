import {dataOf, ErpHttp, reloadLists, wasRefused} from '@tamo/core/requests'
import {orderedLines} from './lines'
import {type Order, totalOf, useOrder} from './useOrder'

export async function saveOrder(order: Order) {
  const {request, store, supplier} = order
  // The person may be another one by the time that the answer comes.
  const isStillWritten = () => useOrder.getState().request === request
  useOrder.setState({isOut: true})
  try {
    await dataOf(
      ErpHttp.post('/erp/qel.erp.storeorder.save', {
        request_id: request,
        store_id: store?.id,
        supplier_id: supplier?.id,
        money: totalOf(order),
        lines: orderedLines(order).map(({item_id, batch, unit, ratio, price, quantity, money, memo}) => ({
          ...{item_id, unit, ratio, price, quantity, money, memo},
          batch_number: batch?.batch_number,
        })),
      }).finally(reloadLists),
    )
    if (isStillWritten()) useOrder.getState().startNext()
  } catch (failure) {
    // A refusal says nothing of an earlier one, which may have arrived.
    const isUnanswered = order.isUnanswered || !wasRefused(failure)
    if (isStillWritten()) useOrder.setState({isOut: false, isUnanswered})
    throw failure
  }
}
