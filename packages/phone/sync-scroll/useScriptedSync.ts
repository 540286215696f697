import {createRef, useState} from 'react'
import type {NativeScrollEvent, ScrollView} from 'react-native'
import type {OnScroll, UseSyncScroll} from './types'

/** `known`: where the list last said it stood, then the offsets that it has been sent to since. */
const list = () => ({ref: createRef<ScrollView>(), known: [0]})
type List = ReturnType<typeof list>

/** A list rounds the offset that it is sent to, and may end before it. */
function standsAt(offset: number, {contentOffset, contentSize, layoutMeasurement}: NativeScrollEvent) {
  const reachable = Math.max(0, Math.min(offset, contentSize.height - layoutMeasurement.height))
  return [offset, reachable].some(place => Math.abs(place - contentOffset.y) < 1)
}

export const useScriptedSync: UseSyncScroll = onOffset => {
  const [[main, slide]] = useState(() => [list(), list()])

  function lead(own: List, other: List) {
    const onScroll: OnScroll = ({nativeEvent}) => {
      const {y} = nativeEvent.contentOffset
      // A list that was moved reports it too, often when the other is further on: that must not pull the other back.
      const echo = own.known.findIndex(offset => standsAt(offset, nativeEvent))
      if (echo >= 0) {
        own.known.splice(0, echo)
        // It has caught up, or has been pushed back because its rows have become fewer.
        if (own.known.length === 1) onOffset(y)
        return
      }
      own.known = [y]
      other.known.push(y)
      other.ref.current?.scrollTo({y, animated: false})
      onOffset(y)
    }
    // Without the overflow an iPhone's list would not follow a bounce.
    return {ref: own.ref, onScroll, scrollToOverflowEnabled: true}
  }

  return {view: null, main: lead(main, slide), slide: lead(slide, main)}
}
