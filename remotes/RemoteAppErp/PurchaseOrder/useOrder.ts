import type {Batch} from '@erp/OrderLine/api'
import {safeMath} from '@tamo/core/numbers'
import type {OrderDetailLine} from '@tamo/core/selection'
import {authModel, draftStorage, personal} from '@tamo/core/session'
import {create} from 'zustand'
import {combine, persist} from 'zustand/middleware'
import {counted, lineOf, nameOf, type OrderedLine, orderedLines, sameGoods, withBatch, withoutBatch} from './lines'

/** A store or a supplier. */
export type Party = {id: number | string; name?: string}

const nothing = {
  /** The service keeps one order for each, so that one that is sent again takes the place of the first. */
  request: '',
  /** While its answer is due, nothing of it changes. */
  isOut: false,
  /** It may have arrived all the same. */
  isUnanswered: false,
  store: undefined as Party | undefined,
  /** Where the person worked when the store was picked. */
  workplace: undefined as Party['id'] | undefined,
  /** Where they have gone to work since. The order goes along as long as, or as soon as, nobody has begun it. */
  nextStore: undefined as Party | undefined,
  supplier: undefined as Party | undefined,
  lines: [] as OrderedLine[],
}
export type Order = typeof nothing

const newRequest = () => String(Math.random())

/** The order that is being written. It outlives its screen, the app and the sign-in, so that nobody loses it. */
export const useOrder = personal(
  create(
    persist(
      combine(nothing, set => {
        const write = (next: (order: Order) => Partial<Order>) => set(order => (order.isOut ? order : next(order)))
        const change = (id: number, next: (line: OrderedLine) => OrderedLine) =>
          write(({lines}) => ({lines: lines.map(line => (line.item_id === id ? next(line) : line))}))
        return {
          /** Suppliers and stock are those of a store. */
          setStore: (store: Party) =>
            write(({request, lines}) => ({
              request: request || newRequest(),
              store,
              workplace: authModel.state.userInfos.store?.id,
              nextStore: undefined,
              supplier: undefined,
              lines: lines.map(withoutBatch),
            })),
          setSupplier: (supplier: Party) => write(() => ({supplier})),
          /** Only what was ticked or unticked: the lines come back as copies, and may have changed or gone out since. */
          setGoods(picked: OrderDetailLine[]) {
            // Goods that were ticked and unticked again come back as new ones that are taken out.
            const changed = picked.filter(({isNew, deleted}) => Boolean(isNew) !== Boolean(deleted))
            if (!changed.length) return
            write(({lines}) => ({
              lines: [
                ...lines.map(line => ({...line, deleted: sameGoods(changed, line)?.deleted ?? line.deleted})),
                ...changed.filter(line => line.isNew && !sameGoods(lines, line)).map(lineOf),
              ],
            }))
          },
          setLine: (id: number, entered: Partial<OrderedLine>) => change(id, line => counted({...line, ...entered})),
          setBatch: (id: number, batch: Batch) => change(id, line => withBatch(line, batch)),
          /** The next order is mostly for the same store. */
          startNext: () =>
            set({request: newRequest(), isOut: false, isUnanswered: false, supplier: undefined, lines: []}),
        }
      }),
      {
        name: 'purchaseOrder',
        storage: draftStorage,
        // The answer to what is out doesn't reach the app after a restart.
        partialize: (order): Partial<Order> => ({
          ...order,
          isOut: false,
          isUnanswered: order.isOut || order.isUnanswered,
        }),
      },
    ),
  ),
)

const isBegun = (order: Order) =>
  order.isOut || order.isUnanswered || Boolean(order.supplier) || orderedLines(order).length > 0

function followPerson() {
  const order = useOrder.getState()
  const {store} = authModel.state.userInfos
  if (order.store && store?.id && String(store.id) !== String(order.workplace))
    useOrder.setState({workplace: store.id, nextStore: {id: store.id, name: store.store_name}})
  else if (order.nextStore && !isBegun(order)) order.setStore(order.nextStore)
}
authModel.subscribe(followPerson)
useOrder.subscribe(followPerson)

/** With what a busy phone hands over together with a press, before it is drawn. */
export const latest = (drawn: OrderedLine) => sameGoods(useOrder.getState().lines, drawn) ?? drawn

export const totalOf = (order: Order) => orderedLines(order).reduce((sum, {money}) => safeMath.add(sum, money), 0)

/** Whether another store would empty anything. */
export const leansOnStore = ({supplier, lines}: Order) => Boolean(supplier) || lines.some(({batch}) => batch)

/** What still keeps the order from being sent, in words for people. */
export function missingIn(order: Order) {
  const lines = orderedLines(order)
  if (!order.store) return '请选择门店'
  if (!order.supplier) return '请选择供应商'
  if (!lines.length) return '请添加商品'
  const wrong = lines.find(({price, quantity}) => !(Number(price) > 0 && Number(quantity) > 0))
  return wrong && `${nameOf(wrong)}：请填写单价和数量`
}
