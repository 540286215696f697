/*
 * Checks `XInputNumber` through a rendered text field: what each rule keeps of a typed text, what
 * is reported when the field is left, and what is shown when the owner refuses a text or keeps it
 * as a number.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {expect, test, vi} from 'vitest'
import {XInputNumber} from '.'

// Under two decimals "007.125" loses its leading zeros and is cut, not rounded, to "7.12". "1.2.3"
// keeps the parts around its first point, and leaving pads "1.2" to "1.20". Without a rule three
// decimals apply, and an unknown rule changes nothing.
test.each([
  ['positiveNumberWithDecimal2', '007.125', '7.12', '7.12'],
  ['positiveNumberWithDecimal2', '.5', '0.5', '0.50'],
  ['positiveNumberWithDecimal2', '1.2.3', '1.2', '1.20'],
  ['positiveNumberWithDecimal2', '-12,5', '125', '125.00'],
  ['positiveNumberWithDecimal2', 'abc', '', ''],
  [undefined, '00.', '0.', '0.000'],
  ['positiveNumberWithDecimal4', '100.00019', '100.0001', '100.0001'],
  ['positiveInteger', '00a7.', '007', '7'],
  ['positiveInteger', '12.34', '1234', '1234'],
  ['other', '-1a', '-1a', '-1a'],
])('under %s, "%s" is kept as "%s" and left as "%s"', (rule, typed, kept, left) => {
  const onChange = vi.fn()
  const {rerender} = render(<XInputNumber rule={rule} value="9" onChange={onChange} />)
  fireEvent.change(screen.getByRole('textbox'), {target: {value: typed}})
  // Plays the owner that accepts the kept text, so that leaving the field formats that text.
  rerender(<XInputNumber rule={rule} value={kept} onChange={onChange} />)
  fireEvent.blur(screen.getByRole('textbox'))
  expect(onChange.mock.calls).toEqual([[kept], [left]])
})

// Zeros are dropped only behind a point, so "1200" stays whole.
test.each([
  ['12.000', '12'],
  ['12.500', '12.5'],
  ['1200', '1200'],
])('a field for whole numbers shows "%s" as "%s", so that backspace takes a digit', (value, text) => {
  render(<XInputNumber rule="positiveInteger" value={value} />)
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe(text)
})

test('a field that is left before its last key is drawn keeps that key, unless its owner has refused it', () => {
  const onChange = vi.fn()
  function Order() {
    // The filter would drop the minus sign, but the first blur formats the owner's own value
    // without filtering it, hence "-5.000".
    const [quantity, setQuantity] = useState('-5')
    const change = (text: string) => {
      onChange(text)
      if (Number(text) <= 20) setQuantity(text)
    }
    return <XInputNumber value={quantity} onChange={change} />
  }
  render(<Order />)
  const field = screen.getByRole('textbox')
  fireEvent.blur(field)
  // The blur comes before "12" is drawn, so it has to report the latest typed text and not the
  // text on the screen.
  allAtOnce(() => {
    for (const value of ['1', '12']) fireEvent.change(field, {target: {value}})
    fireEvent.blur(field)
  })
  // 99 is above the owner's limit of 20, so the field falls back to 12, and leaving it reports
  // "12.000".
  fireEvent.change(field, {target: {value: '99'}})
  fireEvent.blur(field)
  expect(onChange.mock.calls.flat()).toEqual(['-5.000', '1', '12', '12.000', '99', '12.000'])
})

test.each<[string, (text: string) => string | number]>([
  ['numbers', Number],
  ['numbers, and nothing for 0', text => Number(text) || ''],
])('an owner that keeps %s gets the decimals, and its own number is shown once the field is left', (_, kept) => {
  function Order() {
    const [quantity, setQuantity] = useState<string | number>(0)
    return <XInputNumber value={quantity} onChange={text => setQuantity(kept(text))} />
  }
  render(<Order />)
  const field = screen.getByRole<HTMLInputElement>('textbox')
  const type = (keys: string) => {
    // Each key is added to what the field shows at that moment, so a lost point would turn "5.0"
    // into "50".
    for (const key of keys) fireEvent.change(field, {target: {value: field.value + key}})
    return field.value
  }
  const leave = () => {
    fireEvent.blur(field)
    return field.value
  }
  expect([type('5'), type('.0'), type('70'), leave()]).toEqual(['5', '5.0', '5.070', '5.07'])
  // The second owner stores "0.0" as an empty text, which also counts as 0, so the typed decimals
  // stay until "0.05" is complete.
  fireEvent.change(field, {target: {value: '0'}})
  expect([type('.0'), type('5'), leave()]).toEqual(['0.0', '0.05', '0.05'])
  // Leaving clears the draft even if its point was never drawn, so "7" is shown and a new point
  // can still be typed after it.
  allAtOnce(() => {
    for (const value of ['7', '7.']) fireEvent.change(field, {target: {value}})
    fireEvent.blur(field)
  })
  expect([field.value, type('.'), leave()]).toEqual(['7', '7.', '7'])
})
