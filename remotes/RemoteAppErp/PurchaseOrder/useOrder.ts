import {safeMath} from '@tamo/core/numbers'
import type {OrderDetailLine} from '@tamo/core/selection'
import {authModel, personal} from '@tamo/core/session'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'
import type {Batch} from '../OrderLine/api'
import {counted, lineOf, nameOf, type OrderedLine, orderedLines, sameGoods, withBatch, withoutBatch} from './lines'
import {newRequest, requestFor, type Sent, whenTaken} from './requests'

/** A store or a supplier. */
export type Party = {id: number | string; name?: string}

const nothing = {
  /** Tells the service that an order whose answer got lost comes again. */
  request: '',
  /** What went out, and may have arrived without an answer; the last first. */
  unanswered: [] as Sent[],
  /** An order that was taken while somebody corrected it here. */
  corrected: undefined as Sent | undefined,
  store: undefined as Party | undefined,
  /** Where the person has gone to work. The order goes along as long as, or as soon as, it has neither goods nor supplier. */
  nextStore: undefined as Party | undefined,
  supplier: undefined as Party | undefined,
  lines: [] as OrderedLine[],
}
export type Order = typeof nothing

/** The order that is being written. It outlives its screen, so that nobody loses it by going back. */
export const useOrder = personal(
  create(
    combine(nothing, set => {
      const change = (id: number, next: (line: OrderedLine) => OrderedLine) =>
        set(({lines}) => ({lines: lines.map(line => (line.item_id === id ? next(line) : line))}))
      return {
        /** Suppliers and stock are those of a store. */
        setStore: (store: Party) =>
          set(({request, lines}) => ({
            request: request || newRequest(),
            store,
            nextStore: undefined,
            supplier: undefined,
            lines: lines.map(withoutBatch),
          })),
        setSupplier: (supplier: Party) => set({supplier}),
        /** Only what was ticked or unticked: the lines come back as copies, and may have changed or gone out since. */
        setGoods(picked: OrderDetailLine[]) {
          // Goods that were ticked and unticked again come back as new ones that are taken out.
          const changed = picked.filter(({isNew, deleted}) => Boolean(isNew) !== Boolean(deleted))
          if (!changed.length) return
          set(({lines}) => ({
            lines: [
              ...lines.map(line => ({...line, deleted: sameGoods(changed, line)?.deleted ?? line.deleted})),
              ...changed.filter(line => line.isNew && !sameGoods(lines, line)).map(lineOf),
            ],
          }))
        },
        setLine: (id: number, entered: Partial<OrderedLine>) => change(id, line => counted({...line, ...entered})),
        setBatch: (id: number, batch: Batch) => change(id, line => withBatch(line, batch)),
        noteSent: (sent: Sent) => set(({unanswered}) => ({unanswered: [sent, ...unanswered]})),
        noteRefused: (sent: Sent) => set(({unanswered}) => ({unanswered: unanswered.filter(other => other !== sent)})),
        noteTaken: (sent: Sent) => set(order => whenTaken(order, sent)),
        /** The next order is mostly for the same store. */
        startNext: () => set({request: newRequest(), corrected: undefined, supplier: undefined, lines: []}),
      }
    }),
  ),
)

authModel.subscribe(({userInfos: {store}}, {userInfos: before}) => {
  if (!store?.id || String(store.id) === String(before.store?.id) || !useOrder.getState().store) return
  useOrder.setState({nextStore: {id: store.id, name: store.store_name}})
})

useOrder.subscribe(order => {
  if (order.nextStore && !order.supplier && !orderedLines(order).length) order.setStore(order.nextStore)
})

// Who empties an order begins another one, maybe days later.
useOrder.subscribe((order, before) => {
  if (orderedLines(before).length && !orderedLines(order).length) useOrder.setState({request: newRequest()})
})

/** With what a busy phone hands over together with a press, before it is drawn. */
export const latest = (drawn: OrderedLine) => sameGoods(useOrder.getState().lines, drawn) ?? drawn

export const totalOf = (order: Order) => orderedLines(order).reduce((sum, {money}) => safeMath.add(sum, money), 0)

/** Whether another store would empty anything. */
export const leansOnStore = ({supplier, lines}: Order) => Boolean(supplier) || lines.some(({batch}) => batch)

/** As it goes out. */
export function orderToSend() {
  useOrder.setState(order => ({request: requestFor(order)}))
  return useOrder.getState()
}

/** Whether nothing has been written since. */
export function isAsSent({store, supplier, lines}: Order) {
  const now = useOrder.getState()
  return now.store === store && now.supplier === supplier && now.lines === lines
}

/** Whether what was written since an order went out corrects it, and has to go out, too. */
export const isCorrected = ({request}: Order) => useOrder.getState().corrected?.request === request

/** What still keeps the order from being sent, in words for people. */
export function missingIn(order: Order) {
  const lines = orderedLines(order)
  if (!order.store) return '请选择门店'
  if (!order.supplier) return '请选择供应商'
  if (!lines.length) return '请添加商品'
  const wrong = lines.find(({price, quantity}) => !(Number(price) > 0 && Number(quantity) > 0))
  return wrong && `${nameOf(wrong)}：请填写单价和数量`
}
