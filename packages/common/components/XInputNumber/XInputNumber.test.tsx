import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XInputNumber} from '.'

test.each([
  ['positiveNumberWithDecimal2', '007.125', '7.12', '7.12'],
  ['positiveNumberWithDecimal2', '.5', '0.5', '0.50'],
  ['positiveNumberWithDecimal2', '1.2.3', '1.2', '1.20'],
  ['positiveNumberWithDecimal2', '-12,5', '125', '125.00'],
  ['positiveNumberWithDecimal2', 'abc', '', ''],
  [undefined, '00.', '0.', '0.000'],
  ['positiveNumberWithDecimal4', '100.00019', '100.0001', '100.0001'],
  ['positiveInteger', '00a7.', '007', '7'],
  ['other', '-1a', '-1a', '-1a'],
])('under %s, "%s" is kept as "%s" and left as "%s"', (rule, typed, kept, left) => {
  const onChange = vi.fn()
  const {rerender} = render(<XInputNumber rule={rule} value="9" onChange={onChange} />)
  fireEvent.change(screen.getByRole('textbox'), {target: {value: typed}})
  rerender(<XInputNumber rule={rule} value={kept} onChange={onChange} />)
  fireEvent.blur(screen.getByRole('textbox'))
  expect(onChange.mock.calls).toEqual([[kept], [left]])
})
