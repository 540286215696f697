/*
 * Calls the entries of `selections` with route parameters and checks the configuration they
 * return, mostly by tapping one row and comparing the answer. No screen or request is involved; a
 * single row component is rendered, to see its text. The comparison of answers is strict, so a key
 * that is present but undefined differs from one that is absent.
 */
import type {SelectRouteParams} from '@tamo/core/selection'
import {render, screen} from '@testing-library/react'
import {createElement} from 'react'
import {expect, test, vi} from 'vitest'
import type {Row} from './listModel'
import {selections} from './selections'
import type {Selection, Tapped} from './types'

/**
 * Has a field for each way of answering: `id` and `store_code` as ids, `value` for the direction,
 * `expire_date` for a batch.
 */
const row: Row = {id: 3, name: '甲', value: true, store_code: 'S3', expire_date: '2027-01-01'}

const openedWith = (name: keyof typeof selections, params: SelectRouteParams): Selection => selections[name](params)

test.each<[keyof typeof selections, object, object]>([
  ['SelectStore', {}, {storeId: 3, store: row, field: undefined}],
  [
    'SelectNewStore',
    {value: 'store_code', type: 7},
    {value: 'store_code', type: 7, storeId: 'S3', store: row, field: undefined},
  ],
  ['SelectNewStore', {value: null}, {value: null, storeId: 3, store: row, field: undefined}],
  ['SelectApplicationHouse', {storeId: 9, state: 'INIT'}, {storeId: 9, state: 'INIT', houseId: 3, house: row}],
  ['SelectApplicationHouse', {}, {houseId: 3, house: row}],
  ['SelectEntryAndExit', {type: 'BASKET'}, {type: 'BASKET', flag: true}],
  ['SelectErpStockDetail', {type: 1, fid: 5}, {expireDate: '2027-01-01', batchItem: row, fid: 5}],
  ['SelectPurchaseGoods', {selectItem: '旧'}, {selectItem: row}],
])('%s with %j hands back the pick, and of the rest only what it was given', (name, params, result) => {
  // An undefined one would wipe the caller's own.
  expect(openedWith(name, params).tapped?.(row)).toStrictEqual(result)
})

test('null for the name of a field or of a role says nothing', () => {
  const {Row} = openedWith('SelectNewStore', {label: null} as object) as Tapped
  // Without a `store_code` the name stands alone, with no separator before it. `getByText` throws
  // if it isn't found, so it needs no `expect`.
  render(createElement(Row, {row: {store_name: '人民广场店'}, checked: false}))
  screen.getByText('人民广场店')
  expect(openedWith('SelectBuyer', {role: null} as object).title).toBe('采购员')
})

test('a store goes to the callback alone', () => {
  const storeChange = vi.fn()
  // An undefined answer means that the screen closes without handing anything back.
  expect(openedWith('SelectNewStore', {storeChange}).tapped?.(row)).toBeUndefined()
  expect(storeChange.mock.calls).toEqual([[row]])
})

// A missing store lets a warehouse through, but a store that lacks the flag doesn't: undefined is
// neither false nor 0.
test.each([
  [{store: {enable_delivery_center: false}}, true],
  [{store: {enable_delivery_center: 0}}, true],
  [{store: {enable_delivery_center: true}, distribution: 1}, true],
  [{store: {enable_delivery_center: true}}, false],
  [{store: {}}, false],
  [{}, true],
])('the warehouse %j is offered for distribution: %s', (house, isShown) => {
  expect(openedWith('SelectNewHouse', {newtype: true}).isShown?.(house)).toBe(isShown)
})
