/*
 * Mounts the field under an owner that turns each text into a number of at most 9 and passes it
 * back, so its answers could overwrite a half-typed text.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {expect, test} from 'vitest'
import {XFChangeUnit} from '.'

function Order() {
  const [quantity, setQuantity] = useState<number | undefined>(5)
  return (
    <>
      <XFChangeUnit value={quantity} onChange={text => setQuantity(Math.min(Number(text), 9))} />
      <button type="button" aria-label="重置" onClick={() => setQuantity(undefined)} />
    </>
  )
}

test('an owner that keeps numbers leaves the text alone while one types, and can still correct or empty it', () => {
  render(<Order />)
  const input = screen.getByRole<HTMLInputElement>('textbox')
  const shown = ['', '0', '0.', '0.5', '12'].map(value => {
    fireEvent.change(input, {target: {value}})
    return input.value
  })
  expect(shown).toEqual(['', '0', '0.', '0.5', '9'])
  // Both 0 and the undefined that follows count as zero, yet the reset has to clear the '0' that
  // is still shown.
  fireEvent.change(input, {target: {value: '0'}})
  fireEvent.blur(input)
  fireEvent.click(screen.getByLabelText('重置'))
  expect(input.value).toBe('')
})
