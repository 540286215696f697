/*
 * Draws three hooks without a screen and checks what they return or run. The device check is a
 * mock, so its answer is set by the test, and the timers are real again after each test.
 */
import {isPDADevice} from '@tamo/core/utilities'
import {act, renderHook, waitFor} from '@testing-library/react'
import {afterEach, expect, test, vi} from 'vitest'
import {useDebounce, useDeviceInfo, useTextOverflow} from '.'

vi.mock('@tamo/core/utilities', () => ({isPDADevice: vi.fn()}))
afterEach(() => vi.useRealTimers())

test('of several calls the last one runs, and none after the screen has closed', () => {
  vi.useFakeTimers()
  const first = vi.fn()
  const second = vi.fn()
  const {result, rerender, unmount} = renderHook(({fn}) => useDebounce(fn, 500), {initialProps: {fn: first}})
  result.current(1)
  vi.advanceTimersByTime(400)
  rerender({fn: second})
  // Drops the first timer at 400 of its 500 ms and starts a full wait: nothing runs 499 ms later,
  // and 1 ms more runs `second` with 2.
  result.current(2)
  vi.advanceTimersByTime(499)
  expect(second).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(second.mock.calls).toEqual([[2]])
  result.current(3)
  // Clears the timer of call 3; call 4 then sets none, so the count stays at one.
  unmount()
  result.current(4)
  vi.advanceTimersByTime(1000)
  expect(second).toHaveBeenCalledTimes(1)
  expect(first).not.toHaveBeenCalled()
})

// In the second row the lines just reach the limit, but the last has 6 letters after one of 2,
// which marks a cut text. A single line has none before it to compare with.
test.each([
  ['more lines than allowed', 3, ['aa', 'aa', 'aa', 'a'], true],
  ['a last line that holds the rest', 3, ['aa', 'aa', 'aaaaaa'], true],
  ['a text that fits', 3, ['aa', 'aa', 'a'], false],
  ['one line of one', 1, ['aaaaaa'], false],
])('text overflow: %s', (_, maxLines, texts, overflowed) => {
  const {result} = renderHook(() => useTextOverflow({maxLines}))
  const layout = (lines: string[]) =>
    act(() => result.current.handleTextLayout({nativeEvent: {lines: lines.map(text => ({text}))}}))
  layout(texts)
  expect(result.current.isOverflowed).toBe(overflowed)
  // A short layout later must not take the finding back.
  layout(['a'])
  expect(result.current.isOverflowed).toBe(overflowed)
})

test('a phone that does not tell its brand is no handheld scanner', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  vi.mocked(isPDADevice).mockRejectedValue(new Error('no brand'))
  const {result} = renderHook(() => useDeviceInfo())
  expect(result.current).toEqual({isPDA: null, loading: true})
  await waitFor(() => expect(result.current).toEqual({isPDA: false, loading: false}))
})
