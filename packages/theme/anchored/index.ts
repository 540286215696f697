import {useEffect, useRef, useState} from 'react'
import {useWindowDimensions, type View} from 'react-native'
import type {Box} from '../floating'

/** A view's place in the window, as it was last measured. */
export function useWindowBox() {
  const view = useRef<View>(null)
  const [box, setBox] = useState<Box>()
  const measure = (then?: () => void) =>
    view.current?.measureInWindow((x, y, width, height) => {
      setBox({x, y, width, height})
      then?.()
    })
  return {view, box, measure}
}

/** For a panel that opens against its trigger: `open` measures the trigger first, `setVisible` doesn't. */
export function useAnchored() {
  const {view: trigger, box: anchor, measure} = useWindowBox()
  const [visible, setVisible] = useState(false)
  const {width} = useWindowDimensions()
  // A phone that is turned moves the trigger away from the panel
  useEffect(() => setVisible(false), [width])
  return {trigger, anchor, visible, setVisible, open: () => measure(() => setVisible(true))}
}
