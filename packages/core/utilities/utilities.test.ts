/*
 * Checks the helpers that this folder's index exports, with small inputs chosen for their edge
 * cases: mixed id types, missing partners, empty values. Two things reach beyond a single call.
 * The clock is fixed for the picked image and released at the end of that test, and the mocked
 * device facts are one shared object, whose brand the last test sets before each case.
 */
import {expect, test, vi} from 'vitest'
import {
  addString,
  CONST,
  filterBByA,
  filterByCustomData,
  generatedTreeData,
  generateUidList,
  getHostByUrl,
  getQuery,
  handleTransImage,
  isPDADevice,
  isShow,
  mergedArray,
  reduceTotal,
  removeEmpty,
  removeSameUnit,
  sendUserType,
  sortFunc,
  uId,
} from '.'

/**
 * `vi.mock` is lifted above the other statements, so the object its factory uses has to be hoisted
 * too.
 */
const device = vi.hoisted(() => ({brand: ''}))
vi.mock('@tamo/phone/device', async original => ({...(await original<object>()), deviceFacts: device}))

test('keyed lists', () => {
  const first = {key: 'a', x: 1}
  // The entry for `a` is merged into the first list's own record, which the identity check below
  // confirms.
  const merged = mergedArray<object>([first], [{key: 'a', y: 2}, {key: 'b'}])
  expect(merged).toEqual([{key: 'a', x: 1, y: 2}, {key: 'b'}])
  expect(merged[0]).toBe(first)

  // The second list sets the order, and keys match by type as well: the text '2' doesn't match the
  // number 2.
  expect(filterBByA([{key: 2}, {key: 1}], [{key: 1}, {key: '2'}, {key: 2}])).toEqual([{key: 1}, {key: 2}])

  // The layout decides order and wins on shared fields, so `shown` ends up false; `c` stays
  // although no record has its key.
  const layout = [{key: 'b', shown: false}, {key: 'c'}]
  expect(filterByCustomData([{key: 'b', shown: true, title: 'B'}], layout)).toEqual([
    {key: 'b', shown: false, title: 'B'},
    {key: 'c'},
  ])
  expect(filterByCustomData([], layout)).toEqual(layout)
})

test('a saved order comes first, the rest follows', () => {
  const named = (...names: string[]) => names.map(name => ({name}))
  // `X` has no record and drops out, while `B`, which the order doesn't name, goes last.
  expect(sortFunc(named('A', 'B', 'C'), named('C', 'X', 'A'))).toEqual(named('C', 'A', 'B'))
  expect(sortFunc(undefined, named('A'))).toEqual([])
})

test('a flat list becomes trees', () => {
  // Record 2 finds its parent although '1' is a text, 3 is dropped because there is no 9, and 0 is
  // a root despite its parent.
  const list = [{id: 2, parent_id: '1'}, {id: 1}, {id: 3, parent_id: 9}, {id: 0, parent_id: 1}]
  expect(generatedTreeData(list)).toEqual([
    {id: 1, items: [{id: 2, parent_id: '1', items: []}]},
    {id: 0, parent_id: 1, items: []},
  ])
})

test('a tree of copies leaves the records alone', () => {
  const list = [{id: 1}, {id: 2, parent_id: 1}]
  expect(generatedTreeData(list, 'id', 'parent_id', {copy: true, childrenField: 'children'})).toEqual([
    {id: 1, children: [{id: 2, parent_id: 1, children: []}]},
  ])
  // Without `copy` both records would have gained a `children` list here.
  expect(list).toEqual([{id: 1}, {id: 2, parent_id: 1}])
})

test('records lose what is empty or double', () => {
  expect(removeEmpty({a: '', b: 0, c: null, d: false, e: undefined, f: []})).toEqual({b: 0, d: false, f: []})
  expect(removeSameUnit({sale_unit: '箱', unit: '箱', pur_unit: '', stock_unit: '件'})).toEqual(['箱', '件'])
  expect(removeSameUnit()).toEqual([])
})

test('a cart is summed exactly, overrides taking the place of lines', () => {
  const lines = [
    {quantity: 1.1, money: 2},
    {quantity: 2.2},
    {uId: 'x', quantity: 5, money: 5},
    {quantity: 7, money: 7, _delete: true},
    {quantity: 9, money: 9},
  ]
  // The quantities are 1.1 + 2.2 + 0.3, where plain floating point already gives
  // 3.3000000000000003 for the first two. The override `x` goes by `uId`, and 4 goes by position,
  // which removes the last line.
  expect(reduceTotal(lines, {x: {quantity: '0.3', money: 0.1}, 4: {_delete: true}})).toEqual({num: 3.6, money: 2.1})
  expect(reduceTotal([{count: 2, sum: 3}], {}, ['count', 'sum'])).toEqual({num: 2, money: 3})
  expect(reduceTotal(null)).toEqual({num: 0, money: 0})
})

test('goods are found by name, bar code and code', () => {
  const goods = {item_name: 'Apple', item_code: 1234}
  // The code is found although it is a number, and letter case counts, so 'apple' misses 'Apple'.
  expect(['pp', '23', '', 'apple'].map(keyword => isShow(goods, keyword))).toEqual([true, true, true, false])
  expect(isShow({}, '')).toBe(false)
})

test('ids never repeat', () => {
  const [kept, fresh] = generateUidList([{uId: 'mine'}, {}])
  expect(kept.uId).toBe('mine')
  expect(new Set([fresh.uId, uId(), uId()]).size).toBe(3)
})

test('texts and addresses', () => {
  expect([addString(5, true, '¥'), addString('5', false, '%'), addString('', true, '¥')]).toEqual(['¥5', '5%', ''])
  expect([getQuery({a: 1, b: 'x y'}), getQuery({})]).toEqual(['?a=1&b=x y', ''])
  expect(['see https://cdn.example.com:8443/a', 'ftp://example.com', ''].map(getHostByUrl)).toEqual([
    'cdn.example.com',
    undefined,
    '',
  ])
  expect(CONST.NewApiService.oms).toBe(CONST.NewApiService.qel)
})

test('a picked image gets a name of its own and an address', () => {
  // `Date.now()` goes into the filename, so the clock must stand still for an exact comparison.
  vi.setSystemTime(1700000000000)
  const picked = {uri: 'file:///a.jpg', type: 'image/jpeg', crop: {x: 1}}
  const image = handleTransImage(picked)
  expect(image).toEqual({...picked, filename: '1700000000000.jpeg', path: 'file:///a.jpg', url: ''})
  expect(image.crop).not.toBe(picked.crop)
  expect(handleTransImage({path: '/b', url: 'https://x/b'})).toMatchObject({filename: '1700000000000', path: '/b'})
  vi.useRealTimers()
})

// `constructor` is a name that plain objects inherit, so a careless lookup by user type would find
// something there.
test.each([
  [{user_type: 'USER', store: {store_name: '一店'}}, 0, {store_name: '一店', show_name: '一店'}],
  [{user_type: 'CLIENT', client: {name: 'N'}}, 2, {name: 'N', show_name: 'N'}],
  [{user_type: 'SUPPLIER'}, 1, {}],
  [{user_type: 'constructor'}, '', {}],
  [undefined, '', {}],
])('merchant of %o', (user, merchants_type, merchants_data) => {
  expect(sendUserType(user)).toEqual({merchants_type, merchants_data})
})

test.each([
  ['ZEBRA Technologies', true],
  ['sunmi', true],
  ['HONOR', false],
])('%s makes handheld scanners: %s', async (brand, handheld) => {
  // The mock hands out this same object, so a new brand takes effect without loading the module
  // again.
  device.brand = brand
  expect(await isPDADevice()).toBe(handheld)
})
