import {whichPhone} from '@tamo/phone/device'
import {useContext, useEffect, useRef, useState} from 'react'
import {Keyboard, type LayoutChangeEvent, type ScrollView, type View} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'

const MARGIN = 8
const KEYBOARD_LEAVES = 250

/** Where the keyboard's upper edge stands in the window; nothing without one. */
function useKeyboardTop() {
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

/**
 * Ends a page's scroll view at the keyboard, whether or not the window has shrunk for it, and scrolls `fields`, a view
 * in its `content`, into what is left.
 */
export function useAboveKeyboard() {
  const keyboardTop = useKeyboardTop()
  const statusBar = useContext(SafeAreaInsetsContext)?.top ?? 0
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const fields = useRef<View>(null)
  const [room, setRoom] = useState(0)

  function reveal() {
    if (keyboardTop === undefined || !content.current) return
    fields.current?.measureLayout(content.current, (_left, top, _width, height) => {
      const y = Math.min(top + height + MARGIN - room, top - MARGIN - statusBar)
      if (y > 0) scroll.current?.scrollTo({y})
    })
  }
  useEffect(reveal, [room, keyboardTop])

  const scrollProps = {
    ref: scroll,
    style: {maxHeight: keyboardTop},
    onLayout: ({nativeEvent}: LayoutChangeEvent) => setRoom(nativeEvent.layout.height),
    onContentSizeChange: reveal,
  }
  return {scrollProps, content, fields}
}
