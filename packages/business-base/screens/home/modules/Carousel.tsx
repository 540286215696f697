/*
 * Lays pages side by side in a horizontal list that snaps to one page at a time, with a row of
 * dots over it. The scroll position is the source of everything else: each scroll event updates
 * the page number for the timer and the animated offset for the dots. The timer itself only
 * scrolls. The measured width links list, timer and dots, so a new width also brings the list back
 * to its page.
 */
import {NavigationContext} from '@react-navigation/native'
import {normalize} from '@tamo/theme/constants'
import {useInView} from '@tamo/theme/floating'
import {type ReactNode, use, useEffect, useEffectEvent, useRef, useState} from 'react'
import {Animated, ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native'

/** A dot is `size` wide and high, and grows to `activeWidth` as its page comes; the row is `bottom` above the edge. */
export type Dots = {size: number; activeWidth: number; gap: number; color: string; activeColor: string; bottom: number}

type CarouselProps = {
  pages: ReactNode[]
  dots: Dots
  /** Milliseconds after which it turns to the next page by itself. */
  autoplay?: number
  /** The first page begins to make way for another. */
  onLeave?: () => void
  style?: StyleProp<ViewStyle>
}

export function Carousel({pages, dots, autoplay, onLeave, style}: CarouselProps) {
  // A guess for the first render, replaced once the box is measured. It is at least 1 because the
  // scroll position is divided by it.
  const [width, setWidth] = useState(Math.max(useWindowDimensions().width - normalize(24), 1))
  // Carries the position to the dots without rendering the carousel on every scroll event.
  const [offset] = useState(() => new Animated.Value(0))
  const [held, setHeld] = useState(false)
  const inView = useInView()
  const list = useRef<ScrollView>(null)
  // A ref, so that the timer reads the current page without being started anew at each turn.
  const shown = useRef(0)
  const count = pages.length

  useEffect(() => {
    if (!autoplay || !inView || held || count < 2) return
    // After the last page comes the first: with four pages 300 wide, page 1 scrolls to 600 and
    // page 3 to (3 + 1) % 4 = 0.
    const timer = setInterval(() => list.current?.scrollTo({x: ((shown.current + 1) % count) * width}), autoplay)
    return () => clearInterval(timer)
  }, [autoplay, inView, held, count, width])

  // An iPhone stops a list that is covered while it turns, and another width leaves the pages elsewhere.
  const align = () => list.current?.scrollTo({x: shown.current * width, animated: false})
  const onFocus = useEffectEvent(align)
  // Read from the context because `useNavigation` throws outside a navigator; here there is simply
  // no listener then.
  const navigation = use(NavigationContext)
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation])

  return (
    // A hidden tab has no width.
    <View style={[styles.box, style]} onLayout={({nativeEvent: {layout}}) => layout.width && setWidth(layout.width)}>
      <ScrollView
        ref={list}
        horizontal
        snapToInterval={width}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onContentSizeChange={align}
        onScroll={({nativeEvent: {contentOffset}}) => {
          // The page changes at the halfway point: at a width of 300, 140 is still page 0 and 160
          // is page 1.
          shown.current = Math.round(contentOffset.x / width)
          offset.setValue(contentOffset.x)
          // Runs on each scroll event past 0, so the callback has to bear being called many times.
          if (contentOffset.x > 0) onLeave?.()
        }}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {pages.map((page, place) => (
          <View key={place} style={{width}}>
            {page}
          </View>
        ))}
      </ScrollView>
      <View style={[styles.dots, {bottom: dots.bottom, gap: dots.gap}]} pointerEvents="none">
        {pages.map((_, place) => {
          const inputRange = [place - 1, place, place + 1].map(page => page * width)
          // Highest on the dot's own page and lowest one page away. With widths 4 and 8, halfway
          // between two pages both dots are 6 wide, so the row keeps its length. Without the clamp
          // a dot would go on shrinking on pages further off.
          const peak = <Value extends number | string>(far: Value, near: Value) =>
            offset.interpolate({inputRange, outputRange: [far, near, far] as number[], extrapolate: 'clamp'})
          const look = {width: peak(dots.size, dots.activeWidth), backgroundColor: peak(dots.color, dots.activeColor)}
          return <Animated.View key={place} testID="dot" style={[styles.dot, {height: dots.size}, look]} />
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {borderRadius: 8, overflow: 'hidden'},
  dots: {position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center'},
  dot: {borderRadius: 4},
})
