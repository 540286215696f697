/*
 * Runs the countdown of the code buttons on fake timers, moving the time of day apart from the
 * running clock, and then checks with real timers that a failed request leaves no lock.
 */
import {act, renderHook} from '@testing-library/react'
import {afterEach, expect, test, vi} from 'vitest'
import {useCountdown} from './useCountdown'

afterEach(() => void vi.useRealTimers())

test('two quick taps send one code, and the next can be asked for a minute later, however the clock is set', async () => {
  vi.useFakeTimers()
  const {result} = renderHook(useCountdown)
  const ask = vi.fn(async () => true)
  // Both calls come before a redraw, so only the ref can stop the second.
  await act(() => Promise.all([result.current.start(ask), result.current.start(ask)]))
  expect(ask).toHaveBeenCalledOnce()
  expect(result.current.label).toBe('60秒后重试')

  // The jump of 38 s and the tick of 1 s take 39 from 60.
  vi.setSystemTime(Date.now() + 38_000)
  await act(() => vi.advanceTimersByTimeAsync(1000))
  expect(result.current.label).toBe('21秒后重试')
  // The time of day now runs an hour behind, so the running clock counts: 21 less 20 leaves 1.
  vi.setSystemTime(Date.now() - 3_600_000)
  await act(() => vi.advanceTimersByTimeAsync(20_000))
  expect(result.current.label).toBe('1秒后重试')
  await act(() => vi.advanceTimersByTimeAsync(1000))
  expect(await act(() => result.current.start(ask))).toBe(true)
})

test('the button is free again at once when no code was sent', async () => {
  const {result} = renderHook(useCountdown)
  await act(() => result.current.start(async () => false))
  // The rejection still reaches the caller, hence the `catch` here.
  await act(() => result.current.start(() => Promise.reject(new Error('offline'))).catch(() => {}))
  expect(result.current.locked).toBe(false)
  expect(await act(() => result.current.start(async () => true))).toBe(true)
})
