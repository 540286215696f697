/*
 * Puts the real `FloatingHost` on screen and answers one question in three ways: a confirming
 * click gives true, a cancelling click false, and a logout undefined. Each run also checks that
 * the dialog is gone afterwards.
 */
import {authModel} from '@tamo/core/session'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {confirm} from '.'

test.each([
  ['confirmed', () => fireEvent.click(screen.getByText('确认')), true],
  ['cancelled', () => fireEvent.click(screen.getByText('取消')), false],
  ['left open at the sign-out', () => act(() => void authModel.logout()), undefined],
])('a question that is %s; a second one meanwhile stays unanswered', async (_, answer, yes) => {
  authModel.setIsLoggedIn(true)
  render(<FloatingHost />)
  const first = confirm({title: '删除', text: '确定删除吗？'})
  // Nobody answers this one, so it must settle by itself while `first` is still pending; otherwise
  // the test would hang here.
  expect(await confirm({text: '第二个'})).toBeUndefined()
  await screen.findByText('确定删除吗？')
  answer()
  expect(await first).toBe(yes)
  expect(screen.queryByText('确定删除吗？')).toBeNull()
})
