import {useKeyboardTop} from '@tamo/core/hooks'
import {useContext, useEffect, useRef, useState} from 'react'
import type {LayoutChangeEvent, ScrollView, View} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'

const MARGIN = 8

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
