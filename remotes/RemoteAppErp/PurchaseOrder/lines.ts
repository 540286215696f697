import {type Batch, type Goods, type Line, withRatio} from '@erp/OrderLine/api'
import {firstLine} from '@erp/OrderLine/firstLine'
import {afterQuantity, afterRatio} from '@tamo/common/components/OrderLine/recalculation'
import {formatMoney, safeMath} from '@tamo/core/numbers'
import type {OrderDetailLine} from '@tamo/core/selection'

/** With `deleted` 1 it is taken out, but comes back as it was when its goods are picked again. */
export type OrderedLine = Line & {goods: Goods; deleted: number; batch?: Batch}

/** The amount is rounded once, here, so that those on the screen add up to the total. */
export function counted(line: OrderedLine): OrderedLine {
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
export function withBatch(line: OrderedLine, batch: Batch): OrderedLine {
  const {goods, unit} = line
  const ratio = ratioOf(batch)
  if (goods.ratio || !ratio || batch.unit !== goods.unit) return priced({...line, batch})
  return priced({...line, batch, goods: {...goods, ratio}, ratio: unit === goods.unit ? ratio : line.ratio})
}

/** Also takes its price back, unless somebody has entered another. */
export function withoutBatch(line: OrderedLine): OrderedLine {
  if (!line.batch) return line
  // Worked out anew in another unit, the same price can differ in its last digits.
  const isEntered = Math.abs(Number(line.price) - Number(priced(line).price)) > 0.0001
  const left = {...line, batch: undefined}
  return isEntered ? left : priced(left)
}

/** The selection screen adds the record of the goods as it is. */
export function lineOf(picked: OrderDetailLine) {
  const goods = withRatio(picked as unknown as Goods)
  return counted({...firstLine(goods), goods, deleted: 0})
}

type OfGoods = {item_id?: number | string}

export const sameGoods = <Line extends OfGoods>(lines: Line[], {item_id}: OfGoods) =>
  lines.find(line => line.item_id === item_id)

export const nameOf = ({goods}: OrderedLine) => goods.name || '未命名商品'

export const orderedLines = ({lines}: {lines: OrderedLine[]}) => lines.filter(({deleted}) => !deleted)
