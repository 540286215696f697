import {whichPhone} from '@tamo/phone/device'
import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'

const KEYBOARD_LEAVES = 250

/** Where the keyboard's upper edge stands in the window; nothing without one. */
export function useKeyboardTop() {
  const [top, setTop] = useState<number>()
  useEffect(() => {
    let leaving: ReturnType<typeof setTimeout> | undefined
    const when = whichPhone() === 'ios' ? 'Will' : 'Did'
    const shows = Keyboard.addListener(`keyboard${when}Show`, ({endCoordinates}) => {
      clearTimeout(leaving)
      setTop(endCoordinates.screenY)
    })
    // Not at once: the button whose press sends the keyboard away would move from under the finger.
    const hides = Keyboard.addListener(`keyboard${when}Hide`, () => {
      leaving = setTimeout(() => setTop(undefined), KEYBOARD_LEAVES)
    })
    return () => {
      clearTimeout(leaving)
      shows.remove()
      hides.remove()
    }
  }, [])
  return top
}
