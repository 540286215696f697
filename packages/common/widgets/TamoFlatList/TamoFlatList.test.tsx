/*
 * Tests `TamoFlatList` on a fake flash list that draws nothing and keeps the props of its last
 * render, so that the tests can reach the end and ask for keys themselves.
 */
import type {RecyclingListProps} from '@tamo/theme/recycling-list'
import {render} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoFlatList} from '.'

let given: RecyclingListProps<number>
vi.mock('@shopify/flash-list', () => ({
  FlashList(props: typeof given) {
    given = props
    return null
  },
}))

const Row = () => null

test('the end is told once for copies of the same rows, also when one is typed into, and again for other rows of the same number', () => {
  const onEndReached = vi.fn()
  const {rerender} = render(null)
  function show(list: object[], total_elements: number, atEnd = true) {
    rerender(<TamoFlatList list={list} pagin={{total_elements}} RenderItem={Row} onEndReached={onEndReached} />)
    if (atEnd) given.onEndReached?.()
    return onEndReached.mock.calls.length
  }
  const [a, b] = [{id: 1}, {id: 2}]
  // Each number is the total of calls so far. The copy with `count` adds none, while a new total
  // of 9 and the row `b` add one each. Showing `[b, a]` in between makes `[b]` count again.
  expect([
    show([a], 1),
    show([{...a, count: 5}], 1),
    show([a], 9),
    show([b], 9),
    show([b, a], 9, false),
    show([b], 9),
  ]).toEqual([1, 1, 2, 3, 3, 4])
})

test('a record that comes twice is drawn under two keys', () => {
  const list = [1, 2, 2]
  render(<TamoFlatList list={list} pagin={{}} RenderItem={Row} keyExtractor={String} />)
  expect(new Set(list.map((row, index) => given.keyExtractor?.(row, index))).size).toBe(3)
})
