/*
 * Checks picking and confirming goods on two levels: `takeIn` directly with plain arrays, then the
 * two cart stores through their state. The stores live as long as the module, so `useSelectStore`
 * is put back after each test, together with the real clock. Expected totals are sums over the
 * whole cart, and a line picked again replaces its quantity instead of adding to it.
 */
import {rangeNow} from '@tamo/core/dates'
import {authModel} from '@tamo/core/session'
import {afterEach, expect, test, vi} from 'vitest'
import {useSelectStore, useStockSelectStore} from '.'
import {copying, takeIn} from './cart'

afterEach(() => {
  vi.useRealTimers()
  useSelectStore.setState(useSelectStore.getInitialState(), true)
})

test.each([
  ['its own id', {id: 1}, 0],
  ['the id of a line', {id: 20}, 1],
  ['its goods id', {id: 9, item_id: 20}, 1],
  ['the first line that fits', {id: 30, item_id: 10}, 0],
  ['nothing: a text is no number', {id: '1', item_id: '10'}, 4],
  ['nothing: keys are missing', {}, 4],
  ['nothing: keys are empty', {id: '', item_id: null}, 4],
])('picked goods are found by %s', (_, line, place) => {
  const cart = [{id: 1, item_id: 10}, {id: 2, item_id: 20}, {id: '', item_id: null}, {item_id: 30}]
  expect(takeIn(cart, [line], copying()).places).toEqual([place])
})

test('the totals leave out removed lines, and the lines that came stay as they were', () => {
  const [held, removed, fresh] = [
    {id: 1, quantity: 1, money: 1, memo: '冷藏'},
    {id: 2, quantity: 5, money: 5, _delete: true},
    {id: 3, quantity: 0.2, money: 3},
  ]
  const again = {id: 1, quantity: 0.1, price: 7}
  // `fresh` comes twice: first it is appended, then its second copy is merged into the line just
  // added, leaving 0.3. `again` brings no money, so undefined replaces the 1, and its price is not
  // taken because `copying` was not given that name. The total is 0.1 + 0.3, without the removed
  // 5.
  const {cart} = takeIn([held, removed], [again, fresh, {...fresh, quantity: 0.3}], copying('quantity', 'money'))
  expect(cart).toEqual({
    addList: [{id: 1, quantity: 0.1, money: undefined, memo: '冷藏'}, removed, {...fresh, quantity: 0.3}],
    total: 0.4,
    totalMoney: 3,
  })
  // Merging builds new lines, so the objects of the caller keep their quantities.
  expect([held.quantity, fresh.quantity]).toEqual([1, 0.2])
})

const part = (id: number, quantity: number) => ({id, quantity, item_type: 'COMPONENT', make_bill_item_id: 'box'})

test('the parts of a combination are counted together', () => {
  const {computeTotal, onConfirm} = useSelectStore.getState()
  computeTotal(part(1, 2))
  computeTotal(part(2, 3))
  // Without a combination key this part counts in the total, 2 + 3 + 9 = 14, but not in the box.
  computeTotal({...part(3, 9), make_bill_item_id: undefined})
  expect(useSelectStore.getState().cacheQuantity).toEqual({box: 5})
  // The total becomes 4 + 3 + 9 + 1 = 17. The box is 5 for another reason than before: it is now
  // the sum of the confirmed lines, 4 + 1, not of its parts in the cart. The second line has no
  // id, so it gets no entry of its own.
  onConfirm([part(1, 4), {item_id: 8, quantity: 1}])
  expect(useSelectStore.getState()).toMatchObject({total: 17, cacheQuantity: {box: 5, 1: 4}})
  onConfirm([])
  expect(useSelectStore.getState().total).toBe(17)
})

test('the cart that watches the stock takes a batch in by one update', () => {
  const seen = vi.fn()
  const stop = useStockSelectStore.subscribe(seen)
  const picked = {...part(1, 0.1), stock_upper_limit: 0.3, price: 5}
  // The first `picked` is appended with its limit of 0.3; the second merges into it and leaves 0.3
  // - 0.1 = 0.2. Part 2 ends at quantity 2 with no limit, so the total is 0.1 + 2.
  useStockSelectStore.getState().computeTotalBatch([picked, part(2, 1), picked, part(2, 2)])
  stop()
  expect(seen).toHaveBeenCalledTimes(1)
  useStockSelectStore.getState().computeTotalBatch(null)
  const {addList, total, cacheQuantity} = useStockSelectStore.getState()
  expect(addList.map(line => line.stock_upper_limit)).toEqual([0.2, null])
  expect({total, cacheQuantity}).toEqual({total: 2.1, cacheQuantity: {box: 2.1}})
})

test('a chosen period stays chosen, with the days of today', () => {
  vi.useFakeTimers({now: new Date(2026, 0, 31, 23, 59)})
  // Whoever else reads the same days first.
  rangeNow('本月')
  const {getParams, setDataList, DataList} = useSelectStore.getState()
  const open = {store_label_ids: '', store_area_ids: [], management_type: '', opening_time: ''}
  expect(getParams()).toEqual(open)
  // Spreading an option reads its `value` getter and freezes the days in the copy. `setDataList`
  // makes the copy living again, which is why February appears below without a new choice.
  setDataList(DataList.map(option => ({...option, active: option.label === '本月'})))
  useSelectStore.setState({LabelList: [{label: '新店', value: 3, active: true}], AreaList: [{id: 7}]})
  const january = getParams()
  expect(january).toMatchObject({store_label_ids: [3], store_area_ids: [7]})
  expect(january.opening_time).toEqual(['2026-01-01 00:00:00', '2026-01-31 23:59:59'])
  // `toBe` asks for the very same array as long as the days have not changed.
  expect(getParams().opening_time).toBe(january.opening_time)
  vi.setSystemTime(new Date(2026, 1, 1, 0, 1))
  expect(getParams().opening_time).toEqual(['2026-02-01 00:00:00', '2026-02-28 23:59:59'])
})

test('a reset empties the cart, and the next person finds it untouched', () => {
  const {setAddList, computeTotal, setUnitId, resetModel} = useSelectStore.getState()
  const line = {id: 1, quantity: 2, money: 3}
  setAddList([line], true)
  expect(useSelectStore.getState().addList).toEqual([{...line, useUnit: true}])
  expect(line).not.toHaveProperty('useUnit')
  computeTotal(line)
  setUnitId(5)
  // As a remote application may do it.
  for (const option of useSelectStore.getState().OperatingTechniques) option.active = option.label === '加盟'
  resetModel()
  // A reset sets `catalogId` to '' and leaves `unitId` alone; a change of person goes back to the
  // start values, where `catalogId` is a list.
  expect(useSelectStore.getState()).toMatchObject({addList: [], total: 0, totalMoney: 0, catalogId: '', unitId: 5})
  authModel.setUserInfos({id: 77})
  expect(useSelectStore.getState()).toMatchObject({catalogId: [], unitId: ''})
  // The options were changed in place above, so this holds only if the start values are built
  // anew.
  expect(useSelectStore.getState().getParams().management_type).toBe('')
})
