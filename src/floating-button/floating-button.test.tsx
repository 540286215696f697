/*
 * Drags the button to the right side, turns the phone and turns it back, and compares the button's
 * transform each time.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {MiniNaviModal} from '.'

test('stays on its side, within the screen, when the phone is turned and turned back', () => {
  const turn = (width: number, height: number) =>
    act(() => {
      // In a browser, the window size of React Native comes from these two properties and is read
      // again on resize.
      vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(width)
      vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(height)
      fireEvent(window, new Event('resize'))
    })
  turn(390, 844)
  render(<MiniNaviModal showModal clickClose={() => {}} />)
  const button = screen.getByRole('button')
  const place = () => button.parentElement?.style.transform
  fireEvent.mouseDown(button, {clientX: 0, clientY: 0})
  fireEvent.mouseMove(button, {clientX: 250, clientY: 500, buttons: 1})
  fireEvent.mouseUp(button, {clientX: 250, clientY: 500})
  // 250 lies beyond the middle, so x becomes 390 - 100 - 24 = 266.
  expect(place()).toBe('translateX(266px) translateY(500px)')
  turn(844, 390)
  // Now x is 844 - 100 - 24 = 720, and y is held to 390 - 220 = 170. The 500 must survive this for
  // the last turn.
  expect(place()).toBe('translateX(720px) translateY(170px)')
  turn(390, 844)
  expect(place()).toBe('translateX(266px) translateY(500px)')
})
