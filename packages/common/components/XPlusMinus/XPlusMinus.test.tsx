/*
 * Checks the arithmetic of a press by itself, then the drawn control with presses of plus that
 * wait and presses of minus that come in one batch with typing.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {memo} from 'react'
import {expect, onTestFinished, test, vi} from 'vitest'
import {XPlusMinus} from '.'
import {stepped} from './stepped'

// Each row is value, step, max and result. '4.5' up under 5 would be '5.5', so nothing comes back,
// while '5.5' has a whole part already at the bound and becomes the number 5.
test.each([
  ['0.5', -1, undefined, '0'],
  ['1.5', -1, undefined, '0.5'],
  ['2.50', 1, 0, '3.50'],
  [undefined, 1, undefined, '1'],
  [4, 1, 4, undefined],
  ['4.5', 1, 5, undefined],
  ['5.5', 1, 5, 5],
  ['abc', 1, undefined, undefined],
] as const)('%o by %i, at most %o: %o', (value, step, max, result) => {
  expect(stepped(value, step, max)).toBe(result)
})

test('quick presses of plus all count, up to the bound; none without `editable` or after leaving', () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const onChange = vi.fn()
  const plus = () => fireEvent.click(screen.getByLabelText('增加'))
  const wait = () => act(() => vi.advanceTimersByTime(500))

  const Memoized = memo(XPlusMinus)
  const {rerender, unmount} = render(<Memoized value={1} onChange={onChange} />)
  plus()
  fireEvent.click(screen.getByLabelText('减少'))
  wait()
  // Three presses from 1 give '2', '3' and then nothing, since 4 is over the max. The press just
  // before the unmount adds no call.
  rerender(<Memoized editable value={1} max={3} onChange={onChange} />)
  plus()
  plus()
  plus()
  wait()
  plus()
  unmount()
  wait()
  expect(onChange.mock.calls).toEqual([['2'], ['3']])
})

test('minus goes on from a key and a press that a busy phone hands over with it', () => {
  const onChange = vi.fn()
  render(<XPlusMinus editable value={1} onChange={onChange} />)
  // The `value` prop is still 1 here, so the presses must start from the typed '12' to give '11'
  // and '10'.
  allAtOnce(() => {
    fireEvent.change(screen.getByRole('textbox'), {target: {value: '12'}})
    for (const _ of 'ab') fireEvent.click(screen.getByLabelText('减少'))
  })
  expect(onChange.mock.calls).toEqual([['12'], ['11'], ['10']])
})
