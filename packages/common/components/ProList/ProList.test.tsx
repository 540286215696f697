/*
 * Drives `ProList` through its handle with mocked requests: first a list that loads nothing until
 * it is refreshed, then what a refresh leaves on screen while its reply is pending.
 */
import {act, render, screen, waitFor} from '@testing-library/react'
import {createRef} from 'react'
import {expect, test, vi} from 'vitest'
import {Loading} from '../Loading'
import {ProList, type ProListHandle} from '.'

/**
 * An empty name gives way to the store's, a filled one stays, and a row with neither stays
 * nameless.
 */
const stores = [{name: '', store_name: '福田店'}, {name: '南山', store_name: '南山店'}, {}]

test('a list that waits for its caller loads on a refresh, under the overlay, and names its rows', async () => {
  const [show, hide] = [vi.spyOn(Loading, 'show'), vi.spyOn(Loading, 'hide')]
  const request = vi.fn(async (_query: object) => ({content: stores, total_elements: 3}))
  const list = createRef<ProListHandle<object>>()
  const onRefresh = vi.fn()
  render(<ProList ref={list} request={request} params={{page_number: 7, a: 1}} manual={false} onRefresh={onRefresh} />)
  screen.getByText('暂无数据')
  expect(request).not.toHaveBeenCalled()

  // Taken before the refresh, this handle must still read the rows that arrive later.
  const early = list.current
  act(() => early?.refresh())
  expect(screen.queryByText('暂无数据')).toBeNull()
  await screen.findByText('已加载全部')
  // The list counts its own pages, so the 7 in `params` becomes 0 while `a` passes through.
  expect(request.mock.calls.map(([query]) => query)).toEqual([{page_number: 0, page_size: 100, a: 1}])
  expect(early?.getList().map(({name}) => name)).toEqual(['福田店', '南山', undefined])
  expect(list.current?.totalElements).toBe(3)
  await waitFor(() => expect([onRefresh, show, hide].map(({mock}) => mock.calls.length)).toEqual([1, 1, 1]))
})

test.each([
  [false, 3],
  [true, 0],
])('with refreshClear %s, %i rows are there until the next reply', async (refreshClear, rows) => {
  // The first request is answered and later ones stay pending, which holds the list in the middle
  // of its refresh.
  const request = vi.fn(() => new Promise<object[]>(() => {})).mockResolvedValueOnce(stores)
  const list = createRef<ProListHandle<object>>()
  render(<ProList ref={list} request={request} refreshClear={refreshClear} />)
  await screen.findByText('已加载全部')
  act(() => list.current?.refresh())
  expect(list.current?.getList()).toHaveLength(rows)
})
