/*
 * Runs `formatValue` over a table of value, places, rounding and expected text, where an undefined
 * rounding takes the default that cuts off.
 */
import {expect, test} from 'vitest'
import {formatValue} from '.'

// 1.005 is stored a little below the half, yet has to round up to 1.01.
test.each([
  [1234567.891, 2, undefined, '1,234,567.89'],
  [-1234.5, 2, undefined, '-1,234.50'],
  [-123456, 0, undefined, '-123,456'],
  ['-0.999', 2, undefined, '-0.99'],
  [0.999, 2, 'ROUND_HALF_UP', '1.00'],
  [0.37 * 3, 2, undefined, '1.11'],
  [1.005, 2, 'ROUND_HALF_UP', '1.01'],
  [' 12 ', 1, undefined, '12.0'],
  ['', 2, undefined, ''],
  [undefined, 2, undefined, ''],
  ['12a', 2, undefined, '12a'],
  ['1.5e3', 2, undefined, '1,500.00'],
  ['69E1234567', 2, undefined, '69E1234567'],
] as const)('%j with %i places, %s: %s', (value, digits, rounding, text) => {
  expect(formatValue(value, digits, rounding)).toBe(text)
})
