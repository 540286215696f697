/*
 * Reads the current segment back through its `tab` role and selected state, so the tests see the
 * choice as assistive technology would.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoSegmentedControl} from '.'

test('starts on the first segment, follows a key that is given, and reports every press', () => {
  const onChange = vi.fn()
  const segments = [
    {label: '日', value: 1},
    {label: '周', value: 0},
  ]
  const bar = (key?: number | null) => <TamoSegmentedControl value={segments} selectKey={key} onChange={onChange} />
  const current = () => screen.getByRole('tab', {selected: true})
  const {rerender} = render(bar())
  expect(current().textContent).toBe('日')
  rerender(bar(0))
  // A null key after 0 leaves segment 0 current. The press that follows lands on that segment and
  // is still reported, hence `[[0]]`.
  rerender(bar(null))
  fireEvent.click(current())
  expect(onChange.mock.calls).toEqual([[0]])
})

test('segments that come later begin with the first, which stays when they change', () => {
  const bar = (...values: number[]) => <TamoSegmentedControl value={values.map(value => ({label: value, value}))} />
  const current = () => screen.getByRole('tab', {selected: true}).textContent
  const {rerender} = render(bar())
  rerender(bar(0, 1))
  expect(current()).toBe('0')
  // 0 moves from first to second place here; a choice kept by position would now show 2.
  rerender(bar(2, 0))
  expect(current()).toBe('0')
})
