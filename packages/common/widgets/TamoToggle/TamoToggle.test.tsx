/*
 * Presses items and changes `dateType` from outside, checking which item is current and what
 * `onChange` hears.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoToggle} from '.'

const list = [...'abc'].map(value => ({value, label: value}))

test('a press tells whether its item was current; a new `dateType` moves it in silence, an unknown one to the first', () => {
  const onChange = vi.fn()
  const toggle = (dateType: string) => <TamoToggle toggleList={list} dateType={dateType} onChange={onChange} />
  const current = () => screen.getByRole('radio', {checked: true}).textContent

  // 'x' matches no item, so 'a' is current from the start: pressing it reports true, and pressing
  // 'b' after it reports false.
  const {rerender} = render(toggle('x'))
  fireEvent.click(screen.getByText('a'))
  fireEvent.click(screen.getByText('b'))
  expect(current()).toBe('b')
  rerender(toggle('c'))
  expect(current()).toBe('c')
  rerender(toggle('y'))
  expect(current()).toBe('a')
  expect(onChange.mock.calls).toEqual([
    [list[0], true],
    [list[1], false],
  ])
})
