/*
 * Checks how the shared store list follows a stack of open pages. Each test has to close the pages
 * it opens, since the stack outlives a test.
 */
import {authModel} from '@tamo/core/session'
import {useStoreListStore} from '@tamo/core/stores'
import {beforeEach, expect, test} from 'vitest'
import {openPage} from './openPages'

const choose = (...ids: number[]) => useStoreListStore.getState().setStoreList(ids.map(id => ({id})))
const shown = () => useStoreListStore.getState().storeList.map(({id}) => id)

beforeEach(() => authModel.setUserInfos({id: 1, store: {id: 10}}))

test('each page has its stores back when the one above closes, and the last leaves none', () => {
  const closeFirst = openPage()
  expect(shown()).toEqual([10])
  choose(11, 12)
  const closeReplaced = openPage()
  choose(13)
  const closeSecond = openPage()
  // This page lies below the uppermost one, so the shown 13 stays and only its entry in the stack
  // goes.
  closeReplaced()
  expect(shown()).toEqual([13])
  closeSecond()
  expect(shown()).toEqual([11, 12])
  closeFirst()
  expect(shown()).toEqual([])
})

test('another person gets no stores of the one before, on whatever page', () => {
  const closeFirst = openPage()
  choose(11)
  const closeSecond = openPage()
  authModel.setUserInfos({id: 2, store: {id: 20}})
  expect(shown()).toEqual([20])
  // The 11 saved for the first page was dropped at the change of person, so the own store 20 is
  // shown instead.
  closeSecond()
  expect(shown()).toEqual([20])
  closeFirst()
  expect(shown()).toEqual([])
})
