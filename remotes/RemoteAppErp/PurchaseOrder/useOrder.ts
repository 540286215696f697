import {afterQuantity, afterRatio} from '@tamo/common/components/OrderLine/recalculation'
import {formatMoney, safeMath} from '@tamo/core/numbers'
import type {OrderDetailLine} from '@tamo/core/selection'
import {authModel, personal} from '@tamo/core/session'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'
import {type Batch, type Goods, type Line, withRatio} from '../OrderLine/api'
import {firstLine} from '../OrderLine/firstLine'

/** A store or a supplier. */
export type Party = {id: number | string; name?: string}

/** With `deleted` 1 it is taken out, but comes back as it was when its goods are picked again. */
export type OrderedLine = Line & {goods: Goods; deleted: number; batch?: Batch}

/** The amount is rounded once, here, so that those on the screen add up to the total. */
function counted(line: OrderedLine): OrderedLine {
  const {basic_quantity, money} = afterQuantity(line, 'quantity', line.quantity)
  return {...line, basic_quantity, money: formatMoney(money)}
}

/** At the price of its batch, or else of its goods, in the unit that the line has by now. */
function priced(line: OrderedLine): OrderedLine {
  const {goods, batch, ratio} = line
  const prices = (batch && pricesOf(batch, goods)) ?? goods
  const {price, basic_price} = prices
  return counted({...line, ...afterRatio({...line, price, basic_price, ratio: goods.ratio}, ratio)})
}

/** For the unit of the goods, as far as the batch tells. Its basic price is often rounded. */
function pricesOf({unit, cost_price, basic_price}: Batch, goods: Goods) {
  if (cost_price && unit === goods.unit) return {price: cost_price, basic_price: undefined}
  return basic_price && goods.ratio ? {price: undefined, basic_price} : undefined
}

/** Worked out, since the `ratio` of a picked batch is not its own but always 1; from a basic price that is rounded. */
function ratioOf({cost_price, basic_price}: Batch) {
  const ratio = safeMath.divide(cost_price, basic_price)
  const whole = Math.round(ratio)
  return Math.abs(ratio - whole) < whole / 1000 ? whole : Number(ratio.toFixed(3))
}

/** Goods without a ratio get that of the batch. */
function withBatch(line: OrderedLine, batch: Batch): OrderedLine {
  const {goods, unit} = line
  const ratio = ratioOf(batch)
  if (goods.ratio || !ratio || batch.unit !== goods.unit) return priced({...line, batch})
  return priced({...line, batch, goods: {...goods, ratio}, ratio: unit === goods.unit ? ratio : line.ratio})
}

/** Also takes its price back, unless somebody has entered another. */
function withoutBatch(line: OrderedLine): OrderedLine {
  if (!line.batch) return line
  // Worked out anew in another unit, the same price can differ in its last digits.
  const isEntered = Math.abs(Number(line.price) - Number(priced(line).price)) > 0.0001
  const left = {...line, batch: undefined}
  return isEntered ? left : priced(left)
}

/** The selection screen adds the record of the goods as it is. */
function lineOf(picked: OrderDetailLine) {
  const goods = withRatio(picked as unknown as Goods)
  return counted({...firstLine(goods), goods, deleted: 0})
}

type OfGoods = {item_id?: number | string}

const sameGoods = <Line extends OfGoods>(lines: Line[], {item_id}: OfGoods) =>
  lines.find(line => line.item_id === item_id)

const nothing = {
  /** Tells the service that an order whose answer got lost comes again. */
  request: '',
  store: undefined as Party | undefined,
  /** Where the person has gone to work. The order goes along as long as, or as soon as, it has neither goods nor supplier. */
  nextStore: undefined as Party | undefined,
  supplier: undefined as Party | undefined,
  lines: [] as OrderedLine[],
}
export type Order = typeof nothing

const newRequest = () => String(Math.random())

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
        /** The next order is mostly for the same store. */
        startNext: () => set({request: newRequest(), supplier: undefined, lines: []}),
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

/** With what a busy phone hands over together with a press, before it is drawn. */
export const latest = (drawn: OrderedLine) => sameGoods(useOrder.getState().lines, drawn) ?? drawn

export const nameOf = ({goods}: OrderedLine) => goods.name || '未命名商品'

export const orderedLines = ({lines}: Order) => lines.filter(({deleted}) => !deleted)

export const totalOf = (order: Order) => orderedLines(order).reduce((sum, {money}) => safeMath.add(sum, money), 0)

/** Whether another store would empty anything. */
export const leansOnStore = ({supplier, lines}: Order) => Boolean(supplier) || lines.some(({batch}) => batch)

/** Whether nothing has been written since. */
export function isAsSent({store, supplier, lines}: Order) {
  const now = useOrder.getState()
  return now.store === store && now.supplier === supplier && now.lines === lines
}

/** What still keeps the order from being sent, in words for people. */
export function missingIn(order: Order) {
  const lines = orderedLines(order)
  if (!order.store) return '请选择门店'
  if (!order.supplier) return '请选择供应商'
  if (!lines.length) return '请添加商品'
  const wrong = lines.find(({price, quantity}) => !(Number(price) > 0 && Number(quantity) > 0))
  return wrong && `${nameOf(wrong)}：请填写单价和数量`
}
