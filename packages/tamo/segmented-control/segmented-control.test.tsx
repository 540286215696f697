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
  rerender(bar(null))
  fireEvent.click(current())
  expect(onChange.mock.calls).toEqual([[0]])
})
