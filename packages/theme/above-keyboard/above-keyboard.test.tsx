/*
 * Gives the view a made-up place in the window and checks the margin that the keyboard leaves
 * under the content.
 */
import {act, render} from '@testing-library/react'
import {Text, TextInput} from 'react-native'
import {expect, test, vi} from 'vitest'
import {AboveKeyboard} from '.'

declare const phone: {setKeyboardHeight(height: number): void}

test.each([
  ['lies under the keyboard', 0, '300px'],
  ['shrinks for the keyboard', 300, '0px'],
])('a window that %s', async (_, less, room) => {
  // The view reaches the window's bottom edge or ends 300 above it; a keyboard 300 high then
  // covers 300 or 0 of it.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(
    new DOMRect(0, 0, 390, window.innerHeight - less),
  )
  phone.setKeyboardHeight(300)
  const {getByRole, getByText} = render(
    <AboveKeyboard>
      <Text>页面</Text>
      <TextInput />
    </AboveKeyboard>,
  )
  const content = getByText('页面').parentElement
  await act(async () => {
    getByRole('textbox').focus()
    // Gives the measuring time to answer before the margin is read.
    await new Promise(resolve => setTimeout(resolve, 50))
  })
  expect(content?.style.marginBottom).toBe(room)
  act(() => getByRole('textbox').blur())
  expect(content?.style.marginBottom).toBe('0px')
})
