/*
 * Checks what a person starts with in the stock query's store, and what the two narrower resets
 * keep. The tests share one store and run in order: the second expects the store with id 20 that
 * the first one put into the session.
 */
import {authModel} from '@tamo/core/session'
import {expect, test} from 'vitest'
import {useStockQueryFilterStore} from './useStockQueryFilterStore'

const params = () => useStockQueryFilterStore.getState().selectParams

test('each person begins with their own store and supplier', () => {
  expect(useStockQueryFilterStore.getState()).toMatchObject({storeList: [], selectParams: {store_ids: null}})
  authModel.setUserInfos({id: 1, store: {id: 20, store_name: '人民路店'}, user_type: 'SUPPLIER', supplier: {id: 7}})
  expect(useStockQueryFilterStore.getState()).toMatchObject({
    storeList: [{label: '人民路店', value: 20, active: true}],
    selectParams: {store_ids: [20], supplier_ids: [7]},
  })
})

test('a reset of the unit keeps the rest of the query, one of the stores keeps categories and unit', () => {
  const {setUnitList, unitList, resetUnit, setCategoryList, resetStoreAndStorehouse} =
    useStockQueryFilterStore.getState()
  setUnitList(unitList.map(unit => ({...unit, active: unit.value === 'STOCK'})))
  setCategoryList([{id: 5}, {id: 0}])
  resetStoreAndStorehouse()
  expect(params()).toEqual({store_ids: [20], item_category_ids: [5, 0], storehouse_ids: [], unit_type: 'STOCK'})
  resetUnit('牛奶')
  expect(params()).toMatchObject({item_category_ids: [5, 0], unit_type: 'BASIC', keyword: '牛奶'})
  // With id 0 in first place the categories are dropped from the query. Above it stood second, and
  // so 5 and 0 were both sent.
  setCategoryList([{id: 0}, {id: 5}])
  resetStoreAndStorehouse()
  expect(params()).toMatchObject({item_category_ids: []})
})
