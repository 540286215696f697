/*
 * Checks the grid that `weeksOf` builds, and which month and day the picker shows after new
 * values, arrows and pressed days.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XDatePicker} from '.'
import {weeksOf} from './calendar'

// February 2026 starts on a Sunday and fills four weeks exactly. March 2024 starts on a Friday, so
// 5 leading days and 31 of its own make 36, which takes all six weeks.
test.each([
  [2026, 2, 28, '2026-02-01', '2026-02-28'],
  [2025, 12, 35, '2025-11-30', '2026-01-03'],
  [2026, 1, 35, '2025-12-28', '2026-01-31'],
  [2024, 3, 42, '2024-02-25', '2024-04-06'],
])('%i-%i has %i cells, from %s to %s', (year, month, ...cells) => {
  const days = weeksOf({year, month}).flat()
  expect([days.length, days[0].value, days.at(-1)?.value]).toEqual(cells)
})

test('the month follows the value, the arrows and a neighbouring day; only a day is reported', () => {
  const onChange = vi.fn()
  const press = (name: string) => fireEvent.click(screen.getByLabelText(name))
  const shown = () => [
    screen.getByRole('heading').textContent,
    screen.queryByRole('radio', {checked: true})?.textContent,
  ]

  const {rerender} = render(<XDatePicker value="2026-01-15" onChange={onChange} />)
  expect(shown()).toEqual(['2026年1月', '15'])
  press('上个月')
  expect(shown()).toEqual(['2025年12月', undefined])
  // The grid of December 2025 runs on to 2026-01-03, so this day can be pressed there, and the
  // picker moves to January.
  press('2026-01-02')
  rerender(<XDatePicker value="" onChange={onChange} />)
  expect(shown()).toEqual(['2026年1月', '2'])
  rerender(<XDatePicker value="2024-2-5" onChange={onChange} />)
  // "--" isn't empty, so it replaces the chosen day, but it names no month, so February 2024 stays
  // on view.
  rerender(<XDatePicker value="--" onChange={onChange} />)
  expect(shown()).toEqual(['2024年2月', undefined])
  expect(onChange.mock.calls).toEqual([['2026-01-02']])
})
