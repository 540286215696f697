/*
 * Drives the store of the order without its screen: the setters are called with what the selection
 * screens would hand back, and the figures are read from the state. The cases go from prices,
 * ratios and rounding over lines that are taken out or picked again to a change of workplace and
 * of sign-in. Every case begins with an empty order, but the session is shared, so those that
 * depend on the workplace set it themselves.
 */
import {afterUnit} from '@tamo/common/components/OrderLine/recalculation'
import {authModel, endSignIn} from '@tamo/core/session'
import {beforeEach, expect, test} from 'vitest'
import {orderedLines} from './lines'
import {missingIn, totalOf, useOrder} from './useOrder'

/**
 * A box of 12 at 60, so 5 for each piece. `isNew` with `deleted` 0 is what `setGoods` takes for
 * freshly ticked goods.
 */
const box = {
  item_id: 1,
  id: 1,
  name: '乌龙茶',
  unit: '箱',
  ratio: 12,
  price: 60,
  basic_price: 5,
  deleted: 0,
  isNew: true,
}
/**
 * A function, so that each `order()` reads the state of that moment; a state kept in a variable
 * would not show later changes.
 */
const order = useOrder.getState

// With `true` the state is replaced rather than merged, so nothing of the case before is left.
beforeEach(() => useOrder.setState(useOrder.getInitialState(), true))

test('another store takes back the batches with their prices, and nothing that was entered', () => {
  order().setStore({id: 1})
  order().setSupplier({id: 2})
  order().setGoods([box, {...box, item_id: 2, id: 2, basic_price: undefined}, {...box, item_id: 3, id: 3}])
  order().setLine(1, {quantity: 3, unit: '瓶', ratio: 1, price: 5})
  // Only a basic price is known, and the line is in single pieces by now: 4.8 × 3 = 14.4.
  order().setBatch(1, {batch_number: 'A', basic_price: 4.8})
  // The line is still in boxes, so the third is multiplied by 12 and gives 4.
  order().setBatch(2, {batch_number: 'B', basic_price: 1 / 3})
  order().setBatch(3, {basic_price: 4})
  order().setLine(3, {price: '55'})
  const figures = () => order().lines.map(({price, money}) => [price, money].map(Number))
  expect(figures()).toEqual([
    [4.8, 14.4],
    [4, 4],
    [55, 55],
  ])
  order().setStore({id: 9})
  expect(figures()).toEqual([
    [5, 15],
    [60, 60],
    [55, 55],
  ])
  expect(totalOf(order())).toBe(130)
  expect(missingIn(order())).toBe('请选择供应商')
})

test('goods without a ratio cost what their batch does, and in another unit lose its price with it', () => {
  order().setGoods([{...box, ratio: undefined, price: 51.2, basic_price: undefined}])
  // The batch says ratio 1, but 49.15 / (49.15 / 16) makes it 16, and the goods take that over.
  order().setBatch(1, {unit: '箱', ratio: 1, cost_price: 49.15, basic_price: 49.15 / 16})
  expect(order().lines).toMatchObject([{price: 49.15, money: '49.15', basic_quantity: 16}])
  order().setLine(1, afterUnit(order().lines[0], {name: '盒', ratio: 1}))
  expect(order().lines).toMatchObject([{price: 49.15 / 16, money: '3.07'}])
  // The ratio of 16 outlasts the batch that it came from: 51.2 / 16 = 3.2.
  order().setStore({id: 1})
  expect(order().lines).toMatchObject([{price: 3.2, money: '3.20'}])
})

// In the first row 5 / 0.2083 is about 24.004, near enough to count as 24, yet 0.2083 × 24 would
// make 4.9992, so the cost price is taken as it is. In the last one the unit differs and the goods
// have no ratio to convert with, so their own 5.2 stands.
test.each([
  ['its price, whatever its rounded basic price', {unit: '箱', cost_price: 5, basic_price: 0.2083}, 5],
  ['its price, without a basic one', {unit: '箱', cost_price: 5}, 5],
  ["not a piece's price", {unit: '盒', cost_price: 0.21, basic_price: 0.21}, 5.2],
])('a box without a ratio costs %s', (_, batch, price) => {
  order().setGoods([{...box, ratio: undefined, basic_price: undefined, price: 5.2}])
  order().setBatch(1, batch)
  expect(order().lines).toMatchObject([{price}])
})

test('goods get the ratio that their record has for the same unit', () => {
  order().setGoods([{...box, ratio: undefined, basic_price: undefined, delivery_unit: '箱', delivery_ratio: 12}])
  order().setLine(1, afterUnit(order().lines[0], {name: '瓶', ratio: 1}))
  expect(order().lines).toMatchObject([{price: 5}])
})

test('half a cent counts as one in each amount, and so in the total', () => {
  order().setGoods([box, {...box, item_id: 2}])
  // 1.15 × 0.9 = 1.035 is kept as 1.04 in each line. Adding before rounding would give 2.07.
  for (const id of [1, 2]) order().setLine(id, {price: '1.15', quantity: 0.9})
  expect([order().lines[0].money, totalOf(order())]).toEqual(['1.04', 2.08])
  // Three pieces at 59.9 / 12 make 14.975, hence 14.98. With a price rounded to 4.99 first it
  // would be 14.97.
  order().setLine(1, {price: '59.9', quantity: 3, basic_price: undefined})
  order().setLine(1, afterUnit(order().lines[0], {name: '瓶', ratio: 1}))
  expect(order().lines[0].money).toBe('14.98')
})

test('a line that is taken out counts nowhere, and is as it was when its goods are picked again', () => {
  // The second goods are new and taken out at once, ticked and unticked again, so they never
  // become a line.
  order().setGoods([box, {...box, item_id: 2, deleted: 1}])
  expect(order().lines).toHaveLength(1)
  order().setLine(1, {quantity: 3, memo: '加急'})
  order().setLine(1, {deleted: 1})
  expect([orderedLines(order()), totalOf(order())]).toEqual([[], 0])
  order().setGoods([box])
  expect(orderedLines(order())).toMatchObject([{quantity: 3, memo: '加急', money: '180.00'}])
})

test('the selection adds goods and takes some out, and brings back no line that has changed or gone out since', () => {
  const goods = [1, 2, 3].map(id => ({...box, item_id: id, id}))
  const quantities = () => orderedLines(order()).map(({item_id, quantity}) => [item_id, quantity])
  order().setGoods(goods.slice(0, 2))
  const [first, second] = order().lines
  // One line untouched, one unticked and one newly ticked. Only the last two count as changed,
  // which is why the 12 entered meanwhile survives.
  const returned = [first, {...second, deleted: 1}, goods[2]]
  order().setLine(1, {quantity: 12})
  order().setGoods(returned)
  expect(quantities()).toEqual([
    [1, 12],
    [3, 1],
  ])
  order().startNext()
  // The order is empty by now. The unticked line is no longer there and is not new either, so only
  // the third goods are added.
  order().setGoods(returned)
  expect(quantities()).toEqual([[3, 1]])
})

test('whoever changes store takes along an order that nobody has begun, and the one after a begun one', () => {
  const workIn = (id: number) => authModel.setUserInfos({id: 101, store: {id, store_name: `门店${id}`}})
  workIn(1)
  order().setStore({id: 9})
  // The workplace is still 1, as when store 9 was picked, so the next order stays with store 9.
  order().startNext()
  expect(order().store?.id).toBe(9)
  workIn(2)
  expect(order().store).toEqual({id: 2, name: '门店2'})

  order().setSupplier({id: 5})
  // The supplier makes this a begun order, so store 3 has to wait until `startNext`.
  workIn(3)
  expect(order()).toMatchObject({store: {id: 2}, supplier: {id: 5}})
  order().startNext()
  expect(order().store).toEqual({id: 3, name: '门店3'})

  order().setGoods([box])
  workIn(4)
  expect(order().store?.id).toBe(3)
  // Taking out the only line leaves nothing begun, and the waiting store 4 moves in at once.
  order().setLine(1, {deleted: 1})
  expect(order().store?.id).toBe(4)
})

test('an order outlasts the sign-in, for its own person, and the next one is for where they work by then', async () => {
  /** The sign-in may have ended in the middle of an order, and begins at another store. */
  async function signIn(store: number, person = 101) {
    endSignIn()
    authModel.setUserInfos({id: person, store: {id: store, store_name: `门店${store}`}})
    // Reads the saved draft again, as a new start of the app would, once the person is known.
    await useOrder.persist.rehydrate()
  }
  await signIn(1)
  order().setStore({id: 9})
  order().setGoods([box])
  // What is saved of an order that is out has `isOut` false and `isUnanswered` true. It can
  // therefore be changed after the next sign-in, and keeps its request, so that sending it again
  // makes no second order.
  useOrder.setState({isOut: true})
  const {request} = order()
  await signIn(1)
  expect(order()).toMatchObject({request, isOut: false, isUnanswered: true, store: {id: 9}, nextStore: undefined})
  order().setLine(1, {quantity: 3})
  // The order has lines and may have arrived, so it stays with store 9, and store 2 is kept for
  // the next one.
  await signIn(2)
  expect(order()).toMatchObject({store: {id: 9}, lines: [{quantity: 3, money: '180.00'}]})
  order().startNext()
  expect(order().store).toEqual({id: 2, name: '门店2'})
  order().setGoods([box])
  // Another person finds an empty order, without even a request.
  await signIn(2, 102)
  expect(order()).toMatchObject({request: '', lines: []})
})
