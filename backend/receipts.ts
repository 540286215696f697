/*
 * Lists, reads and saves receipts held in memory. A save builds new lines from the figures sent,
 * checks them all, and only then changes the receipt, so a refusal leaves it as it was.
 */
import {pageOf} from './directories'
import {listIn} from './goods'
import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {receipts as seed} from './seed/receipts'

type Line = {item_id: number; received: number}

/** What suppliers have sent, and how much of it has arrived. */
export function createReceipts({guarded}: Identity): Service {
  // A copy, so that saving leaves the seed untouched.
  const receipts = structuredClone(seed)
  const sum = (figures: number[]) => figures.reduce((total, figure) => total + figure, 0)
  const withId = (fid: unknown) => receipts.find(receipt => receipt.fid === fid)
  return guarded({
    '/erp/qel.erp.purchasereceive.page'({body}) {
      const found = receipts.filter(({state}) => !body.state || state === body.state)
      // The list carries sums in place of the lines: 10 and 5 ordered show as 15.
      const rows = found.map(({lines, ...receipt}) => ({
        ...receipt,
        quantity: sum(lines.map(({quantity}) => quantity)),
        received: sum(lines.map(({received}) => received)),
      }))
      return pageOf(rows, body)
    },
    '/erp/qel.erp.purchasereceive.read'({body}) {
      const receipt = withId(body.fid)
      return receipt ? ok(receipt) : refuse(404, '收货单不存在')
    },
    '/erp/qel.erp.purchasereceive.save'({body}) {
      const receipt = withId(body.fid)
      if (!receipt) return refuse(404, '收货单不存在')
      const arrived = new Map(listIn<Line>(body.lines).map(({item_id, received}) => [item_id, Number(received)]))
      // A line that was not sent counts as 0, whatever it held before.
      const lines = receipt.lines.map(line => ({...line, received: arrived.get(line.item_id) ?? 0}))
      // Written as a negation so that NaN, from a figure that is no number, is caught as well.
      const wrong = lines.find(({received, quantity}) => !(received >= 0 && received <= quantity))
      if (wrong) return refuse(400, `${wrong.name}：实收数量不能超过应收数量`)
      if (!lines.some(({received}) => received)) return refuse(400, '请填写实收数量')
      Object.assign(receipt, {lines, state: 'RECEIVED'})
      return ok()
    },
  })
}
