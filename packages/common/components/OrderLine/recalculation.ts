// The line's figures go in; what comes out is to be written, in the order of its keys.
import {formatMoney, safeMath, toFixedQuantity, ZERO} from '@tamo/core/numbers'
import {isPrice, isRatio, textOf} from './entries'
import type {Figure, OrderLineForm, UnitOption} from './types'

type Line = OrderLineForm

const {add, multiply, divide} = safeMath

/** The first that can be counted with. */
export const ratioAmong = (...ratios: Figure[]) => ratios.find(isRatio) ?? 1

/** Whether it is the exact one with four decimals, whichever way a half went. */
const isRounded = (price: Figure, exact: number, off = 0.00005) =>
  Number(price) === Number(Number(price).toFixed(ZERO.FIXED.PRICE)) && Math.abs(add(price, -exact)) <= off

/** Rounded from the price, or cut, as 3.3333 from 10 for 3, it gives way to that. A batch's price is the rounded one. */
function basicPriceOf(basic: Figure, price: Figure, ratio: Figure) {
  const derived = divide(price, ratio)
  const onlyRounded = isRounded(basic, derived, 0.0000999) && !isRounded(price, multiply(basic, ratio))
  return textOf(basic) && !onlyRounded ? basic : derived
}

/** A third of 1, taken three times, is 1 again. */
function restored(figure: number, digits: number) {
  const near = Number(figure.toFixed(digits))
  return Math.abs(figure - near) < 1e-8 ? near : figure
}

const priceOfUnit = (basicPrice: Figure, ratio: Figure) => restored(multiply(basicPrice, ratio), ZERO.FIXED.PRICE)

/** Of a price that was worked out, too: half a cent stays one, so that it is rounded up. */
const amountOf = (price: Figure, quantity: Figure) => restored(multiply(price, quantity), ZERO.FIXED.MONEY + 1)

const taxIn = (money: Figure, {tax_rate}: Line) => divide(multiply(money, tax_rate), add(100, tax_rate))

function withoutTax({quantity, tax_rate}: Line, price: Figure, ratio: Figure): Line {
  const no_tax_price = divide(price, multiply(add(100, tax_rate), 0.01))
  return {no_tax_price, no_tax_money: multiply(no_tax_price, quantity), no_tax_basic_price: divide(no_tax_price, ratio)}
}

export const afterPrice = (line: Line, price: Figure): Line => ({
  money: amountOf(price, line.quantity),
  basic_price: divide(price, ratioAmong(line.ratio)),
  ...withoutTax(line, price, ratioAmong(line.ratio)),
})

export const afterApprovePrice = (line: Line, price: Figure): Line => ({
  approve_money: amountOf(price, line.approve_quantity),
  basic_approve_price: divide(price, ratioAmong(line.approve_ratio, line.ratio)),
})

/** A field of another name than "quantity" doesn't count in the amount. */
export function afterQuantity(line: Line, name: string, quantity: Figure, multiplyKey?: string): Line {
  const price = line[(multiplyKey || 'price') as keyof Line]
  return name === 'quantity'
    ? {basic_quantity: multiply(quantity, ratioAmong(line.ratio)), money: amountOf(price, quantity)}
    : {money: amountOf(price, line.quantity)}
}

export const afterWrongQuantity = (name: string): Line => ({
  ...(name === 'quantity' && {basic_quantity: 0, money: ZERO.FORMAT.MONEY}),
  [name]: ZERO.FORMAT.QUANTITY,
})

export const afterApproveQuantity = (line: Line, quantity: Figure): Line => ({
  basic_approve_quantity: multiply(quantity, ratioAmong(line.approve_ratio, line.ratio)),
  approve_money: amountOf(line.approve_price, quantity),
})

export const afterWrongApproveQuantity: Line = {
  basic_approve_quantity: 0,
  approve_money: ZERO.FORMAT.MONEY,
  approve_quantity: ZERO.FORMAT.QUANTITY,
}

/** Of a line whose price and basic price agree, the same ratio gives the same price, not 9.9999 for 10. */
function priceAfterRatio({price, basic_price, ratio}: Line, next: Figure) {
  const before = ratioAmong(ratio)
  const inBasic = (figure: Figure) => Number(figure).toFixed(ZERO.FIXED.PRICE)
  const agrees = isPrice(price) && textOf(basic_price) && inBasic(divide(price, before)) === inBasic(basic_price)
  if (agrees && Number(next) === Number(before)) return Number(price)
  return priceOfUnit(basicPriceOf(basic_price, price, before), next)
}

/** The line still has its old ratio. A `price` that was just typed isn't worked out anew. */
export function afterRatio(line: Line, ratio: Figure, price: Figure = priceAfterRatio(line, ratio)): Line {
  const money = amountOf(price, line.quantity)
  return {
    ratio,
    price,
    money,
    tax_money: taxIn(money, line),
    basic_quantity: multiply(line.quantity, ratio),
    basic_price: divide(price, ratio),
    ...withoutTax(line, price, ratio),
  }
}

type Chosen = Pick<UnitOption, 'name' | 'ratio'>

const batchRatioOf = (line: Line, {name}: Chosen) => (name === line.batch_unit ? line.batch_ratio : undefined)

/** `quantity` keeps its number and so means another amount of goods; the purchase quantity is converted. */
export function afterUnit(line: Line, unit: Chosen): Line {
  const ratio = ratioAmong(batchRatioOf(line, unit), unit.ratio, line.ratio)
  const orderRatio = ratioAmong(line.order_ratio, line.ratio)
  const ship_price = priceOfUnit(basicPriceOf(line.basic_ship_price, line.ship_price, ratioAmong(line.ratio)), ratio)
  return {
    unit: unit.name,
    ...afterRatio(line, ratio),
    order_ratio: ratio,
    ship_price,
    ship_money: amountOf(ship_price, line.ship_quantity),
    basic_ship_quantity: multiply(line.ship_quantity, ratio),
    purchase_price: priceOfUnit(basicPriceOf(line.basic_purchase_price, line.purchase_price, orderRatio), ratio),
    purchase_quantity: restored(divide(multiply(line.purchase_quantity, orderRatio), ratio), ZERO.FIXED.QUANTITY),
  }
}

export function afterPresentUnit(line: Line, unit: Chosen): Line {
  const ratio = ratioAmong(batchRatioOf(line, unit), unit.ratio, line.present_ratio, line.ratio)
  return {present_unit: unit.name, present_ratio: ratio, basic_present_quantity: multiply(line.present_quantity, ratio)}
}

export function afterWarehouseUnit(line: Line, unit: Chosen): Line {
  const ratio = ratioAmong(unit.ratio, line.ratio)
  return {
    unit: unit.name,
    ratio,
    stock_quantity: toFixedQuantity(divide(line.basic_stock_quantity, ratio)),
    actual_stock_quantity: toFixedQuantity(divide(line.act_basic_stock_quantity, ratio)),
  }
}

type Batch = {unit: Line['unit']; ratio: Figure; basicPrice: Figure; basicStock: Figure}

/** These texts are rounded, by the number's own `toFixed`, as ours would cut; the amount exactly, to the half cent. */
export function afterBatch(line: Line, batch: Batch): Line {
  const ratio = ratioAmong(batch.unit === line.unit ? batch.ratio : undefined, line.ratio)
  const basicPrice = textOf(batch.basicPrice) ? batch.basicPrice : divide(line.price, ratioAmong(line.ratio))
  const price = multiply(basicPrice, ratio).toFixed(ZERO.FIXED.PRICE)
  const money = formatMoney(amountOf(price, line.quantity))
  return {
    batch_unit: batch.unit,
    batch_ratio: batch.ratio,
    ratio,
    price,
    money,
    tax_money: taxIn(money, line),
    basic_quantity: multiply(line.quantity, ratio).toFixed(ZERO.FIXED.QUANTITY),
    basic_price: divide(price, ratio).toFixed(ZERO.FIXED.PRICE),
    stock_quantity: divide(batch.basicStock, ratio).toFixed(ZERO.FIXED.QUANTITY),
    ...withoutTax(line, price, ratio),
  }
}
