/*
 * Turns the wheel as a person would, with scroll and touch events on its scroll view, and checks
 * which rows it reports, selects and draws. The `wheel` helper renders it with defaults that a
 * test overrides, `scrollTo` puts it at an offset in pixels, and `wait` lets it come to rest. The
 * clock is faked, so a turn ends only when a test moves the time on; without a `wait` the wheel is
 * still turning.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {type ComponentProps, createRef} from 'react'
import {Text} from 'react-native'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {Wheel, type WheelHandle} from './index'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

/**
 * The value of a row equals its place here, so a report of row 1 reads `[1, 1]`. Rows are 40 high,
 * so an offset divided by 40 and rounded gives the row in the middle.
 */
const wheel = (props: Partial<ComponentProps<typeof Wheel<number>>>) => (
  <Wheel rows={[0, 1, 2]} rowHeight={40} visibleRows={3} index={0} renderRow={row => <Text>{row}</Text>} {...props} />
)
const wait = () => act(() => vi.advanceTimersByTime(1000))

/**
 * The test DOM lays nothing out, so the height of the content is defined by hand before the offset
 * is set.
 */
function scrollTo(scrollTop: number) {
  const scroll = screen.getByTestId('wheel')
  Object.defineProperty(scroll, 'scrollHeight', {value: 500, configurable: true})
  fireEvent.scroll(scroll, {target: {scrollTop}})
}

// 43 / 40 rounds to row 1. 38 / 40 rounds to row 1 again, which is a rest but no change. 400 / 40
// is 10, which is held to the last row, 2.
test('reports the row it comes to rest on, also when thrown beyond its end', () => {
  const [onChange, onRest] = [vi.fn(), vi.fn()]
  render(wheel({onChange, onRest}))
  for (const offset of [43, 38, 400]) {
    scrollTo(offset)
    wait()
  }
  expect(onChange.mock.calls).toEqual([1, 2].map(row => [row, row]))
  expect(onRest.mock.calls).toEqual([1, 1, 2].map(row => [row, row]))
})

// The finger leaves at 40, right on row 1, but the wheel runs on to 80. Only the row where it
// ends, 80 / 40 = 2, may be reported.
test('a throw that is let go right on a row, and then stopped by a finger, reports once', () => {
  const onRest = vi.fn()
  render(wheel({onRest}))
  const surface = screen.getByTestId('wheel')
  const finger = {changedTouches: [{identifier: 0}]}
  fireEvent.touchStart(surface, finger)
  scrollTo(40)
  fireEvent.touchEnd(surface, finger)
  scrollTo(80)
  fireEvent.touchStart(surface, finger)
  wait()
  fireEvent.touchEnd(surface, finger)
  wait()
  expect(onRest.mock.calls).toEqual([[2, 2]])
})

// A new `index` jumps without a report. In the shorter list `index` is still 2, but the resting
// row 2 no longer exists, so the wheel falls back to row 1 and tells its owner.
test('says nothing when its owner turns it, but tells when its row is taken away', () => {
  const onRest = vi.fn()
  const {rerender} = render(wheel({onRest}))
  rerender(wheel({onRest, index: 2}))
  wait()
  expect(screen.getByRole('option', {selected: true}).textContent).toBe('2')
  rerender(wheel({onRest, index: 2, rows: [0, 1]}))
  wait()
  expect(onRest.mock.calls).toEqual([[1, 1]])
})

// The wheel starts on row 5 of six and then keeps three rows. While it is still being sent to row
// 1, it goes there, even with row 4 in the middle (170 / 40 = 4.25). Once a finger or a rest has
// ended that errand, the resting row 5 counts, and the nearest row left is 2.
test.each<[string, number, () => void]>([
  ['has not begun to move', 1, () => {}],
  ['is on its way', 1, () => scrollTo(170)],
  [
    'was taken by a finger',
    2,
    () => {
      fireEvent.touchStart(screen.getByTestId('wheel'), {changedTouches: [{identifier: 0}]})
      scrollTo(170)
    },
  ],
  [
    'has rested since, and was turned on',
    2,
    () => {
      for (const offset of [40, 200]) {
        scrollTo(offset)
        wait()
      }
    },
  ],
])('a wheel that was sent to row 1, and %s, goes to row %i of a shorter list', (_, row, meanwhile) => {
  const [handle, onRest] = [createRef<WheelHandle>(), vi.fn()]
  const draw = (rows: number[]) => wheel({ref: handle, onRest, rows, index: 5})
  const {rerender} = render(draw([0, 1, 2, 3, 4, 5]))
  act(() => handle.current?.scrollToIndex(1))
  meanwhile()
  rerender(draw([0, 1, 2]))
  expect(screen.getByRole('option', {selected: true}).textContent).toBe(String(row))
  expect(onRest.mock.lastCall).toEqual([row, row])
})

// With seven visible rows a drum draws three on either side of the middle: 7 to 13 around row 10.
// At row 0 the places before the list are dropped, which leaves 0 to 3.
test.each([
  [0, '0 1 2 3'],
  [10, '7 8 9 10 11 12 13'],
])('a drum of 1,000 rows at row %i draws %s', (index, drawn) => {
  render(wheel({rows: [...Array(1000).keys()], visibleRows: 7, index, drum: {focusColor: '#000'}}))
  const rows = screen.getAllByRole('option').map(row => row.textContent)
  expect(rows.join(' ')).toBe(drawn)
  expect(screen.getByRole('option', {selected: true}).style.transform).toContain('perspective(525px) rotateX(90deg)')
})
