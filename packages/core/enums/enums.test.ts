/*
 * Moves a fake clock past midnight to show that the active quick range follows the date.
 */
import {afterEach, expect, test, vi} from 'vitest'
import {timeList} from '.'

afterEach(() => {
  vi.useRealTimers()
})

test('quick ranges follow the date while the app stays open', () => {
  const today = () => timeList.find(({active}) => active)?.value
  vi.useFakeTimers({now: new Date('2024-05-15T23:59:00')})
  expect(today()).toEqual(['2024-05-15 00:00:00', '2024-05-15 23:59:59'])
  // toBe compares identity: two reads on one day must give the same array.
  expect(today()).toBe(today())
  vi.setSystemTime(new Date('2024-05-16T00:01:00'))
  expect(today()).toEqual(['2024-05-16 00:00:00', '2024-05-16 23:59:59'])
})
