/*
 * Tests the drag arithmetic of `dragged` on plain numbers, then the whole list with simulated
 * presses. In the rendered tests a long press lifts a row, which shows by its changed text, and
 * the release must report the new order through `onDragEnd` or, if the rows changed meanwhile,
 * nothing. Sizes come from stubs.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {TamoDraggableFlatList} from '.'
import {dragged} from './places'

// Hoisted above the imports, so the modules find the observer when they load. `observe` reports
// its target at once instead of waiting for a change of size.
vi.hoisted(() => {
  globalThis.ResizeObserver = class {
    constructor(private tell: ResizeObserverCallback) {}
    observe = (target: Element) => this.tell([{target} as ResizeObserverEntry], this)
    unobserve() {}
    disconnect() {}
  }
})

// Downwards the middles lie at 50 and at 100 + 20 = 120, so 50 still keeps place 1, 51 takes 2 and
// 121 takes 3. The rows below add up to 140, the one above to 40, and no offset goes beyond that.
test.each([
  [50, 50, 1],
  [51, 51, 2],
  [121, 121, 3],
  [900, 140, 3],
  [-21, -21, 0],
  [-900, -40, 0],
])('among rows of different heights the second, dragged by %i, is drawn at %i and takes place %i', (dy, offset, to) => {
  expect(dragged([40, 40, 100, 40], 1, dy)).toEqual({offset, to})
})

// With 70 free below, the row passes the middles at 20 and 60 but not the one at 100, which gives
// place 3. A negative reach counts as 0, so upwards it doesn't move.
test('a row stops at the edge of the list, and stays where it is if it already stands out', () => {
  const drag = (dy: number) => dragged([40, 40, 40, 40, 40], 1, dy, {up: -10, down: 70})
  expect([drag(900), drag(-900)]).toMatchObject([{offset: 70, to: 3}, {to: 1}])
})

test.each([
  ['abc', [[{data: [...'abc'], from: 1, to: 1}]]],
  ['bc', []],
])('a row lifted from "abc" and let go over "%s" reports %j', async (later, reported) => {
  const onDragEnd = vi.fn()
  const list = (rows: string) => (
    <TamoDraggableFlatList
      data={[...rows]}
      keyExtractor={row => row}
      renderItem={({item, isActive}) => <Text>{isActive ? 'lifted' : item}</Text>}
      onDragEnd={onDragEnd}
    />
  )
  const {rerender} = render(list('abc'))
  const row = screen.getByText('b')
  fireEvent.mouseDown(row)
  await screen.findByText('lifted')
  // Both cases pass a new array. Only 'bc' changes the joined keys, and that is what ends the
  // drag.
  rerender(list(later))
  fireEvent.pointerUp(row)
  fireEvent.mouseUp(row)
  expect(screen.queryByText('lifted')).toBeNull()
  expect(onDragEnd.mock.calls).toEqual(reported)
})

test('a row whose key is a number takes the place it is dragged to', async () => {
  const onDragEnd = vi.fn()
  // A row is as high as its text is long.
  const height = (view: Element) => 40 * String(view.textContent).length
  // Both ways of reading a size are stubbed alike, so the heights from layout and those measured
  // in the window agree.
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (this: Element) {
    return height(this)
  })
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return {left: 0, top: 0, width: 100, height: height(this)} as DOMRect
  })
  render(
    <TamoDraggableFlatList
      data={[1, 2, 3]}
      keyExtractor={((row: number) => row) as never}
      renderItem={({item, isActive}) => <Text>{isActive ? '起' : item}</Text>}
      onDragEnd={onDragEnd}
    />,
  )
  const row = screen.getByText('1')
  fireEvent.mouseDown(row, {clientY: 0})
  await screen.findByText('起')
  fireEvent.mouseMove(row, {clientY: 100, buttons: 1})
  fireEvent.mouseUp(row, {clientY: 100})
  expect(onDragEnd.mock.calls).toEqual([[{data: [2, 1, 3], from: 0, to: 1}]])
})
