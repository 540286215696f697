import {useLayoutEffect, useRef, useState} from 'react'
import {Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView} from 'react-native'

export type Turning = {
  count: number
  rowHeight: number
  /** The row that it starts at, and jumps to when this changes. */
  index: number
  /** Told once the wheel has come to rest on another row. */
  onChange?: (index: number) => void
  /** Told once after every turn, also one that ends on the row where it began. */
  onRest?: (index: number) => void
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** Follows the scroll view of a wheel: which row is in the middle, and when it rests. */
export function useTurning({count, rowHeight, index, onChange, onRest}: Turning) {
  // Thrown beyond its ends it rests on the last row there.
  const within = (row: number) => Math.max(0, Math.min(Math.round(row), count - 1))
  const scroll = useRef<ScrollView>(null)
  const [middle, setMiddle] = useState(within(index))
  // Phones jump to a `contentOffset` that changes, even under the finger.
  const [contentOffset] = useState({x: 0, y: middle * rowHeight})
  const [offset] = useState(() => new Animated.Value(contentOffset.y))
  const wheel = useRef({y: contentOffset.y, resting: middle, turned: false, laidOut: false}).current
  /** The row that it has been sent to, until it rests or a finger takes it. */
  const aim = useRef<number>(undefined)

  const jumpTo = (row: number) => {
    aim.current = undefined
    Object.assign(wheel, {y: row * rowHeight, resting: row, turned: false})
    scroll.current?.scrollTo({y: wheel.y, animated: false})
    offset.setValue(wheel.y)
    setMiddle(row)
  }
  const report = (row: number, before: number) => {
    onRest?.(row)
    if (row !== before) onChange?.(row)
  }
  const scrollToIndex = (row: number) => {
    aim.current = row
    // Begun here and again by `onLayout`, a browser's scroll would get lost.
    if (wheel.laidOut) scroll.current?.scrollTo({y: within(row) * rowHeight, animated: true})
  }

  const settle = () => {
    if (!wheel.turned || !count) return false
    const before = wheel.resting
    jumpTo(within(wheel.y / rowHeight))
    report(wheel.resting, before)
    return true
  }

  const given = useRef({index, rowHeight})
  useLayoutEffect(() => {
    const before = given.current
    const {resting} = wheel
    given.current = {index, rowHeight}
    if (index !== before.index && index !== resting) {
      jumpTo(within(index))
    } else if (count && resting >= count) {
      // Its row is gone. Where it was sent to no other, the last one is the nearest.
      const row = within(aim.current ?? resting)
      jumpTo(row)
      report(row, resting)
    } else if (rowHeight !== before.rowHeight) {
      const row = aim.current
      jumpTo(resting)
      // The layout that follows sends it there again.
      aim.current = row
    }
  })

  const follow = ({nativeEvent}: ScrollEvent) => {
    const {y} = nativeEvent.contentOffset
    // Less is the echo of a jump, rounded to the screen's pixels.
    if (Math.abs(y - wheel.y) < 1) return
    Object.assign(wheel, {y, turned: true})
    setMiddle(within(y / rowHeight))
  }
  const rest = (event: ScrollEvent) => {
    follow(event)
    if (!wheel.turned || !count) return
    const before = wheel.resting
    aim.current = undefined
    Object.assign(wheel, {resting: within(wheel.y / rowHeight), turned: false})
    report(wheel.resting, before)
  }
  const letGo = (event: ScrollEvent) => {
    // An iPhone tells of no momentum when the finger leaves the wheel right on a row.
    const {y} = event.nativeEvent.contentOffset
    if (event.nativeEvent.velocity?.y === 0 && Math.abs(y - within(y / rowHeight) * rowHeight) < 1) rest(event)
  }

  return {
    middle: within(middle),
    offset,
    scrollToIndex,
    settle,
    shownIndex: () => within(wheel.y / rowHeight),
    restingIndex: () => within(wheel.resting),
    scrollProps: {
      ref: scroll,
      contentOffset,
      onScroll: Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {
        useNativeDriver: true,
        listener: follow,
      }),
      onScrollBeginDrag: () => {
        aim.current = undefined
      },
      onScrollEndDrag: letGo,
      onMomentumScrollEnd: rest,
      // A wheel that is new, or on a hidden page, can't be moved; it catches up when it is shown.
      onLayout: () => {
        wheel.laidOut = true
        if (wheel.turned) return
        const row = aim.current
        jumpTo(within(wheel.resting))
        if (row !== undefined) scrollToIndex(row)
      },
    },
  }
}
