/*
 * Takes the date dialog through cancelling, reopening and confirming while its `value` stays the
 * same.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XFModalSelectDate} from '.'

test('"确定" reports the marked day, and after "取消" that is the one before', () => {
  const onConfirm = vi.fn()
  const dialog = (show: boolean) => (
    <XFModalSelectDate show={show} value="2026-01-15" onClose={() => {}} onConfirm={onConfirm} />
  )
  const {rerender} = render(dialog(true))
  const day = (name: string) => fireEvent.click(screen.getByLabelText(name))
  day('2026-01-20')
  // As the owner's value never changed, the cancel itself has to undo the 20th.
  fireEvent.click(screen.getByText('取消'))
  rerender(dialog(false))
  rerender(dialog(true))
  fireEvent.click(screen.getByText('确定'))
  // `show` is still true after the first confirmation, so the dialog can be used again.
  day('2026-01-21')
  fireEvent.click(screen.getByText('确定'))
  expect(onConfirm.mock.calls).toEqual([['2026-01-15'], ['2026-01-21']])
})
