/*
 * Checks that a press on the send button right after a keystroke sends the newest text, not the
 * one last drawn, and that the field is emptied afterwards.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {Conversation} from './Conversation'

test('the last letter goes out, though a busy phone hands it over together with the press', async () => {
  const onSend = vi.fn(() => true)
  render(
    <Conversation placeholder="消息" onSend={onSend}>
      {null}
    </Conversation>,
  )
  const field = screen.getByPlaceholderText<HTMLInputElement>('消息')
  // This first text is drawn before the press, since the button is disabled while the drawn draft
  // is blank.
  fireEvent.change(field, {target: {value: '明'}})
  allAtOnce(() => {
    fireEvent.change(field, {target: {value: '明天'}})
    fireEvent.click(screen.getByText('发送'))
  })
  // Exactly one call, with both characters; reading the drawn draft would have sent 明 alone.
  expect(onSend.mock.calls).toEqual([['明天']])
  // The field empties only after the awaited `onSend`, hence the waiting.
  await waitFor(() => expect(field.value).toBe(''))
})
