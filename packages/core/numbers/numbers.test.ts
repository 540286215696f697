/*
 * Runs the number helpers over tables of values and compares whole results, so a row shows both
 * the input and the text it must give. The tables mix clean numbers with what form fields and
 * service records hold: empty text, undefined, words, codes and products with binary noise. They
 * pin where a helper cuts, where it rounds, and when it gives a number instead of a text.
 */
import {describe, expect, test} from 'vitest'
import {
  formatInteger,
  formatMoney,
  formatQuantity,
  formatUnitPrice,
  handlePrice,
  handlePriceSplit,
  isInRangeNumber,
  isIntPositive,
  isPositive,
  isRightNumber,
  isSameTypeNum,
  isVolume,
  REGEX,
  safeMath,
  toFixed,
  toFixedMoney,
  toFixedPrice,
  toFixedQuantity,
} from '.'

// The number 0.37 * 3 is first trimmed to 15 digits and gives 1.11, while the same digits given as
// text are taken literally and cut to 1.10. From 1e11 on, numbers skip that trimming, so the last
// row keeps its four decimals.
test.each([
  [1.23456, 3, '1.234'],
  [-1.9999, 2, '-1.99'],
  ['12', 4, '12.0000'],
  ['.5', 2, '0.50'],
  ['5.', 3, '5.000'],
  ['+7.25', 1, '7.2'],
  [5.67, 0, '5'],
  [0.1 + 0.2, 3, '0.300'],
  ['', 3, '0.000'],
  [undefined, 2, '0.00'],
  [null, 0, '0'],
  [-0.0004, 3, '-0.000'],
  [-0, 2, '0.00'],
  [0.0000005, 3, '0.000'],
  [1e21, 1, '1000000000000000000000.0'],
  ['abc', 2, '0.00'],
  ['69E1234567', 2, '0.00'],
  [0.37 * 3, 2, '1.11'],
  ['1.1099999999999999', 2, '1.10'],
  [123456789012.3456, 4, '123456789012.3456'],
])('toFixed cuts %s to %i decimals: %s', (value, digits, text) => {
  expect(toFixed(value, digits)).toBe(text)
})

// Money goes through Math.round(value * 100): 12.5 becomes 13, -12.5 becomes -12, and 1.005 * 100
// falls just below 100.5, hence 1.00. The text '0' is truthy, so it gives '0.00' where 0 and ''
// give the number 0.
test('quantity and price texts cut, money rounds halves upwards', () => {
  expect(['abc', undefined, null, '1e3', 1.9999].map(toFixedQuantity)).toEqual([
    '0.000',
    '0.000',
    '0.000',
    '1000.000',
    '1.999',
  ])
  expect(toFixedPrice(3)).toBe('3.0000')
  expect([0.125, -0.125, 1.005, 0, '', '0', 'abc'].map(toFixedMoney)).toEqual([
    '0.13',
    '-0.12',
    '1.00',
    0,
    0,
    '0.00',
    '0.00',
  ])
})

describe('exact arithmetic', () => {
  test('has no binary remainders', () => {
    expect(safeMath.add(0.1, '0.2')).toBe(0.3)
    expect(safeMath.multiply(1.1, 1.1)).toBe(1.21)
    expect(safeMath.divide(30000, 3)).toBe(10000)
    expect(safeMath.divide(10, 3)).toBe(10 / 3)
  })

  test('counts what is no number as 0, also as a divisor', () => {
    for (const nothing of [undefined, null, '', 'abc', Number.NaN, Number.POSITIVE_INFINITY]) {
      expect(safeMath.add(1.5, nothing)).toBe(1.5)
      expect(safeMath.multiply(nothing, 2)).toBe(0)
      expect(safeMath.divide(5, nothing)).toBe(0)
    }
  })
})

test.each([
  [
    'signed number',
    isRightNumber,
    ['-1.5', '+0', '.5', '01', '/5', 5],
    ['1.', '-', '', '001', '-012', '1e3', undefined],
  ],
  ['unsigned number', (value: unknown) => isRightNumber(value, false), ['1.5', '007'], ['-1.5', '.5']],
  ['positive', isPositive, ['.5', 3], ['/5', '0', '-1']],
  ['positive whole number', isIntPositive, ['10', 7], ['0', '01', '1.5']],
  ['volume', isVolume, ['1000', '999.99', '0'], ['999.999', 1000.5, '05']],
  ['phone number', (value: string) => REGEX.TEL.test(value), ['13800138000'], ['12800138000', '1380013800']],
])('%s', (_name, check: (value: never) => boolean, right, wrong) => {
  // Filtering leaves the offending values, so a failure names them.
  expect(right.filter(value => !check(value as never))).toEqual([])
  expect(wrong.filter(value => check(value as never))).toEqual([])
})

test('ranges and signs', () => {
  expect(isInRangeNumber(0, 'price')).toBe(true)
  expect(isInRangeNumber(-0.01, 'price')).toBe(false)
  expect(isInRangeNumber('999999999.999', 'quantity')).toBe(true)
  expect(isInRangeNumber(999999999.999, 'money')).toBe(false)
  expect(isInRangeNumber(5, 'weight')).toBe(false)
  expect([isSameTypeNum(0, -3), isSameTypeNum(0, 3), isSameTypeNum(-1, 1), isSameTypeNum('x', 1)]).toEqual([
    true,
    true,
    false,
    false,
  ])
})

test('price texts', () => {
  const prices = [0, undefined, 1.5, 1.123, '3.145', 1.23456, 2.00001, 5, 'abc']
  expect(prices.map(price => handlePrice(price))).toEqual([
    '0.00',
    '0.00',
    '1.50',
    1.123,
    '3.145',
    1.2346,
    2,
    '5.00',
    '0.00',
  ])
  // 12.999 has too many decimals and becomes the number 13, so there is no second element.
  expect([1234.5, -1234567.891, 0, 12.999].map(handlePriceSplit)).toEqual([
    ['1,234', '50'],
    ['-1,234,567', '89'],
    ['0', '00'],
    ['13'],
  ])
})

// Only money rounds here: 1.99999 reads 2.00 but 1.999 as a quantity. Empty and unreadable values
// stay empty instead of turning into zero.
test.each([
  ['', ['', '', '', '']],
  [undefined, ['', '', '', '']],
  ['abc', ['', '', '', '']],
  [0, ['0.00', '0.000', '0.0000', '0']],
  ['007.', ['7.00', '7.000', '7.0000', '7']],
  [1.99999, ['2.00', '1.999', '1.9999', '1']],
  [1.15 * 0.7, ['0.81', '0.805', '0.8050', '0']],
  [[5] as never, ['5.00', '5.000', '5.0000', '5']],
])('a field that holds %o reads %o', (value, texts) => {
  expect([formatMoney, formatQuantity, formatUnitPrice, formatInteger].map(format => format(value))).toEqual(texts)
})
