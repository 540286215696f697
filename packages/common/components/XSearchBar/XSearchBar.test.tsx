import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XSearchBar} from '.'

const field = () => screen.getByRole<HTMLInputElement>('textbox')

test('submits the trimmed text; "取消" stands from then until the field is cleared', () => {
  const [onSubmit, onCancel] = [vi.fn(), vi.fn()]
  render(<XSearchBar showCancel onSubmit={onSubmit} onCancel={onCancel} />)
  fireEvent.change(field(), {target: {value: ' abc '}})
  expect(screen.queryByText('取消')).toBeNull()
  fireEvent.keyDown(field(), {key: 'Enter'})
  expect(onSubmit.mock.calls).toEqual([['abc']])
  fireEvent.click(screen.getByText('取消'))
  expect([field().value, onCancel.mock.calls.length, screen.queryByText('取消')]).toEqual(['', 1, null])
})

test('follows the value and the focus that its caller gives', async () => {
  const onSubmit = vi.fn()
  const {rerender} = render(<XSearchBar value="旧" onSubmit={onSubmit} />)
  rerender(<XSearchBar value="新" focus onSubmit={onSubmit} />)
  await waitFor(() => expect(document.activeElement).toBe(field()))
  fireEvent.keyDown(field(), {key: 'Enter'})
  expect(onSubmit).toHaveBeenCalledWith('新')
})
