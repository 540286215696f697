import {useEffect, useRef} from 'react'
import type {LayoutChangeEvent, LayoutRectangle, View} from 'react-native'

/** A browser tells no layout of a view that has only moved: with these properties it is looked for after each draw. */
export function usePlace(tell: (event: LayoutChangeEvent) => void) {
  const ref = useRef<View>(null)
  const told = useRef<LayoutRectangle>(undefined)
  const onLayout = (event: LayoutChangeEvent) => {
    told.current = event.nativeEvent.layout
    tell(event)
  }
  useEffect(() => {
    if (!told.current) return
    ref.current?.measure((x, y, width) => {
      // A hidden view has no place.
      if (!width) return
      const last = told.current
      if (last && (x !== last.x || y !== last.y))
        onLayout({nativeEvent: {layout: {...last, x, y}}} as LayoutChangeEvent)
    })
  })
  return {ref, onLayout}
}
