/*
 * Checks what QuantityInput reports and shows: bounds and decimals on leaving, echoes of its own
 * reports while typing, the raw-text callback, and a blur that comes before the next render.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {QuantityInput} from '.'

const input = () => screen.getByRole<HTMLInputElement>('textbox')
const type = (value: string) => fireEvent.change(input(), {target: {value}})

// Extra decimals are cut, not rounded: 1.23456 gives 1.234. Bounds of `null` count as not given,
// and text that is no number becomes zero even with `noFixed`.
test.each([
  ['999999999.9999', {}, '999999999.999'],
  ['-5', {min: 0}, '0.000'],
  [' 1.23456 ', {}, '1.234'],
  ['1.23456', {noFixed: true}, '1.23456'],
  ['3斤', {}, '0.000'],
  ['3', {min: null, max: null}, '3.000'],
  [',5', {noFixed: true}, '0'],
  // The owner has this one already, so no new value comes to replace the entry.
  ['50', {max: 7}, '7.000'],
])('"%s" under %o is left as "%s"', (typed, props, report) => {
  const onChangeText = vi.fn()
  render(<QuantityInput value="7.000" onChangeText={onChangeText} {...props} />)
  type(typed)
  fireEvent.blur(input())
  expect(onChangeText.mock.calls).toEqual([[report]])
  expect(input().value).toBe(report)
})

test('its own reports, however late they come back, leave the typing alone; other values replace it', () => {
  const onChangeText = vi.fn()
  const given = (value: string | number) => <QuantityInput changeImme value={value} onChangeText={onChangeText} />
  const {rerender} = render(given(''))
  // "12." is reported as "0.000", since an entry ending in its point is not accepted as a number.
  for (const typed of ['1', '12', '12.']) type(typed)
  expect(onChangeText.mock.calls.flat()).toEqual(['1.000', '12.000', '0.000'])
  // The reports wait as the amounts 1, 12 and 0. Each echo removes its own, whether it comes as
  // text or as a number, so the text stays "12.".
  for (const echo of ['1.000', 12, '0.000']) {
    rerender(given(echo))
    expect(input().value).toBe('12.')
  }
  // No report is waiting any more, so this 1 counts as the owner's own value and replaces the
  // text.
  rerender(given(1))
  expect(input().value).toBe('1')
})

test('who asks for the raw text gets the report only on leaving', () => {
  const [raw, report] = [vi.fn(), vi.fn()]
  render(<QuantityInput changeImme onChangeTextImme={raw} onChangeText={report} />)
  type('2.5')
  fireEvent.blur(input())
  expect([raw.mock.calls, report.mock.calls]).toEqual([[['2.5']], [['2.500']]])
})

test('a quantity is whole when the field is left before its last digit is drawn', () => {
  const onChangeText = vi.fn()
  render(<QuantityInput value={5} onChangeText={onChangeText} />)
  // The blur must report the last typed "12", although no render has yet put it in the state.
  allAtOnce(() => {
    for (const typed of ['1', '12']) type(typed)
    fireEvent.blur(input())
  })
  expect(onChangeText.mock.calls).toEqual([['12.000']])
  expect(input().value).toBe('12.000')
})
