/*
 * Checks the Android side of the spacer: its own height, and what it reports when a text field
 * gains and loses focus, with and without `activeInAndroid`.
 */
import {act, render} from '@testing-library/react'
import {memo} from 'react'
import {Dimensions, TextInput} from 'react-native'
import {expect, test, vi} from 'vitest'
import {KeyboardSpacer} from './index'

// React keeps the first effect events of what is wrapped so.
const Spacer = memo(KeyboardSpacer)

declare const phone: {setKeyboardHeight(height: number): void}

test.each([
  [
    true,
    [
      [true, 310],
      [false, 0],
    ],
  ],
  [undefined, [[false, 0]]],
])('on Android it follows the keyboard only when told to (%s)', (activeInAndroid, toggles) => {
  // The reported height is reckoned from the window's height, so it is fixed here: a keyboard of
  // 300 and a spacing of 10 give the expected 310.
  vi.spyOn(Dimensions, 'get').mockReturnValue({width: 390, height: window.innerHeight, scale: 1, fontScale: 1})
  phone.setKeyboardHeight(300)
  const onToggle = vi.fn()
  const page = (toggle: () => void) => (
    <>
      <TextInput />
      <Spacer topSpacing={10} activeInAndroid={activeInAndroid} onToggle={toggle} />
    </>
  )
  // Mounted with another callback first: the calls must reach the one from the later render.
  const {container, getByRole, rerender} = render(page(() => {}))
  rerender(page(onToggle))
  act(() => getByRole('textbox').focus())
  // The window itself makes room for the keyboard.
  expect(container.lastElementChild).toHaveProperty('style.height', activeInAndroid ? '10px' : '0px')
  act(() => getByRole('textbox').blur())
  expect(onToggle.mock.calls).toEqual(toggles)
})
