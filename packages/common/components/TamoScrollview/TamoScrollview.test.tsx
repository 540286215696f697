/*
 * Drives the column hook without a screen: the drag hook is replaced so that a test can call its
 * move and drop callbacks, and springs are recorded instead of run. The target of the last spring
 * tells where the column would go. The window is fixed at 390 by 844.
 */
import {act, renderHook} from '@testing-library/react'
import {Animated, Dimensions} from 'react-native'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {placesOf} from './places'
import {useFloatingColumn} from './useFloatingColumn'

type Hand = {onMove(moved: object): void; onDrop(moved: object): void}
const drag = vi.hoisted(() => ({}) as Hand)
vi.mock('@tamo/theme/dragging', () => ({
  isDrag: () => true,
  useDragging(hand: Hand) {
    Object.assign(drag, hand)
    return {handlers: {}, cameDownAt: () => ({x: 360, y: 720})}
  },
}))

const spring = vi.spyOn(Animated, 'spring').mockReturnValue({start() {}} as never)
const aim = () => spring.mock.lastCall?.[1].toValue
vi.spyOn(Dimensions, 'get').mockReturnValue({width: 390, height: 844} as never)
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function draggedLeft(newStyle: boolean) {
  const {result} = renderHook(() => useFloatingColumn({startSide: 'right', newStyle, hasButtons: true}))
  const layOut = (width: number, height: number) =>
    act(() => result.current.place({nativeEvent: {layout: {x: 0, y: 0, width, height}}} as never))
  layOut(390, 800)
  drag.onMove({dx: -165, dy: -300})
  drag.onDrop({dx: -165, dy: -300})
  // The finger ends at 360 - 165 = 195, which isn't past half of 390, so the side is left and x is
  // the gap of 3. The column started at y 800 - 100 = 700, and 700 - 300 = 400.
  expect(aim()).toEqual({x: 3, y: 400})
  return {column: result, layOut}
}

test('the column slides into the edge at which it stands', () => {
  const {column, layOut} = draggedLeft(false)
  // An empty layout and a repeat of the last one are both ignored, so the column keeps its left
  // side: 3 - 27 = -24.
  layOut(0, 0)
  layOut(390, 800)
  column.current.slideOut()
  expect(aim()).toEqual({x: -24, y: 400})

  // A new height puts the column back at its starting side: x is 390 - 54 + 3 = 339, and sliding
  // adds 27.
  layOut(390, 500)
  column.current.slideOut()
  expect(aim()).toEqual({x: 366, y: 400})
})

test('the column stays within a short scroll view', () => {
  draggedLeft(false).layOut(390, 300)
  drag.onDrop({dx: 0, dy: 400})
  // The shorter layout starts the column at y 200; the drop at 600 is cut to the floor of 300.
  expect(aim()).toEqual({x: 339, y: 300})
})

test('the new style hides after a while, but not under the finger', () => {
  const {column} = draggedLeft(true)
  drag.onMove({dx: 6, dy: 0})
  vi.advanceTimersByTime(3000)
  expect(aim()).toEqual({x: 3, y: 400})

  drag.onDrop({dx: 6, dy: 0})
  expect(aim()).toMatchObject({x: 333})
  vi.advanceTimersByTime(3000)
  column.current.slideOut()
  expect(aim()).toMatchObject({x: 363})
})

test.each([
  [false, [24, -30]],
  [true, [36, -36]],
])('a lone element (new style: %s) slides by %j, and keeps within the page', (newStyle, slides) => {
  // The undefined gap falls back to 3, so the slides are 27 - 3 and -(27 + 3), or 27 + 9 either
  // way in the new style. The lowest y is 844 - 24 - 56 - 56 - 100 = 608.
  const places = placesOf({gap: undefined}, {width: 390, height: 844, statusBar: 24, newStyle, hasButtons: false})
  expect([places.slide('right'), places.slide('left')]).toEqual(slides)
  expect([24, 25, 800].map(y => places.boundedY(y, 56))).toEqual([0, 25, 608])
})
