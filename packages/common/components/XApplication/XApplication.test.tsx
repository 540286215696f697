/*
 * Checks when a tile counts as new and how its plus and minus answer to presses and to the owner.
 */
import {dayjs} from '@tamo/core/dates'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XApplication} from '.'

const hoursAgo = (hours: number) => dayjs().subtract(hours, 'hour').format('YYYY-MM-DD HH:mm:ss')

// Whole days count: 30 days and 5 hours is still 30, 31 days and 2 hours is 31 and too old. A
// future time gives a negative difference, so it is new.
test.each([
  [hoursAgo(30 * 24 + 5), true],
  [hoursAgo(31 * 24 + 2), false],
  [hoursAgo(-100), true],
  [undefined, false],
])('a tile of %s is new: %s', (createTime, isNew) => {
  render(<XApplication text="调入单" createTime={createTime} />)
  expect(Boolean(screen.queryByText('NEW!'))).toBe(isNew)
})

test('the plus follows its owner, and turns by itself when pressed', () => {
  const onOperation = vi.fn()
  const {rerender} = render(<XApplication text="调入单" onOperation={onOperation} />)
  rerender(<XApplication text="调入单" operation onOperation={onOperation} />)
  fireEvent.click(screen.getByLabelText('移除调入单'))
  fireEvent.click(screen.getByLabelText('添加调入单'))
  expect(onOperation.mock.calls).toEqual([[false], [true]])
})
