/*
 * Drives the search bar through its text box: typing, Enter, the clear icon and "取消". It covers a
 * bar that keeps its own text and one whose caller keeps it. The scanner case runs on `Search` as
 * well, so both bars must agree there.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {expect, test, vi} from 'vitest'
import {Search} from '../Search'
import {XSearchBar} from '.'

const field = () => screen.getByRole<HTMLInputElement>('textbox')

test('submits the trimmed text; "取消" stands from then until the field is cleared', () => {
  const [onSubmit, onCancel] = [vi.fn(), vi.fn()]
  render(<XSearchBar showCancel onSubmit={onSubmit} onCancel={onCancel} />)
  fireEvent.change(field(), {target: {value: ' abc '}})
  // Typing alone doesn't bring up "取消"; it takes a submit.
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
  // The bar takes the focus only after a delay, so this has to wait for it.
  await waitFor(() => expect(document.activeElement).toBe(field()))
  fireEvent.keyDown(field(), {key: 'Enter'})
  expect(onSubmit).toHaveBeenCalledWith('新')
})

test('the clear icon empties a text that the page holds', () => {
  function Page() {
    const [text, setText] = useState('旧')
    return <XSearchBar value={text} onChangeText={setText} />
  }
  render(<Page />)
  // This page gives no `onCancel`, so clearing reaches its state through `onChangeText('')`.
  fireEvent.click(screen.getByRole('button'))
  expect(field().value).toBe('')
})

test.each([
  ['XSearchBar', XSearchBar],
  ['Search', Search],
])('%s searches for the whole code of a scanner that ends with Enter', (_, Bar) => {
  const onSubmit = vi.fn()
  render(<Bar onSubmit={onSubmit} />)
  // Both changes and Enter arrive in one batch. The submit must carry the last text, '690 '
  // trimmed to '690', and not the '69' before it.
  allAtOnce(() => {
    for (const value of ['69', '690 ']) fireEvent.change(field(), {target: {value}})
    fireEvent.keyDown(field(), {key: 'Enter'})
  })
  expect(onSubmit.mock.calls).toEqual([['690']])
})
