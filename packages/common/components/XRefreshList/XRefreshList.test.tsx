/*
 * Puts a stub in the place of FlashList that keeps its props, so that the test can report the end
 * of the list by hand and count the calls that reach the caller.
 */
import type {RecyclingListProps} from '@tamo/theme/recycling-list'
import {act, render} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XRefreshList} from '.'

let given: RecyclingListProps<object>
vi.mock('@shopify/flash-list', () => ({
  FlashList(props: typeof given) {
    given = props
    return null
  },
}))

test('a page without rows is the last one asked for, and none is asked for while another is on its way', () => {
  const onEndReached = vi.fn()
  const {rerender} = render(null)
  function show(list: object[], loading = false) {
    rerender(<XRefreshList list={list} loading={loading} onEndReached={onEndReached} itemRender={() => null} />)
    act(() => given.onEndReached?.())
    return onEndReached.mock.calls.length
  }
  const first = [{id: 1}]
  // Neither an empty list nor a loading one asks for a page. The third step asks once; the last
  // brings a new array with the same single row, so the count stays at 1.
  expect([show([]), show(first, true), show(first), show([...first], true), show([...first])]).toEqual([0, 0, 1, 1, 1])
})
