/*
 * Checks that turning a wheel keeps the day within the length of the month it leads to.
 */
import {expect, test} from 'vitest'
import {turnDate} from './dateParts'

test.each([
  ['2024-03-31', 1, 2, '2024-02-29'],
  ['2024-02-29', 0, 2023, '2023-02-28'],
  ['2024-02-29', 2, 5, '2024-02-05'],
])('%s, wheel %i turned to %i, gives %s', (date, wheel, value, turned) => {
  expect(turnDate(date, wheel, value)).toBe(turned)
})
