import {useEffect, useMemo, useState} from 'react'
import {Animated, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {colors} from '../colors'

export const UNDERLINE_WIDTH = 20

type UnderlineProps = {
  /** The tab that it slides to. */
  index: number
  /** The tab that it first stands under. */
  from?: number
  /** Its left edge under each tab. Beyond the first and the last it goes on by the same steps. */
  places: number[]
  /** Of a slide. */
  duration?: number
  style?: StyleProp<ViewStyle>
}

/** The short bar under the chosen tab, as the last child of the tabs' row. It follows new places without sliding. */
export function Underline({index, from = index, places, duration = 170, style}: UnderlineProps) {
  const [position] = useState(() => new Animated.Value(from))
  useEffect(() => {
    const slide = Animated.timing(position, {toValue: index, duration, useNativeDriver: true})
    slide.start()
    return () => slide.stop()
  }, [position, index, duration])

  // By their content: callers list the places anew on every render.
  const offsets = (places.length > 1 ? places : [places[0], places[0]]).join()
  const translateX = useMemo(() => {
    const outputRange = offsets.split(',').map(Number)
    return position.interpolate({inputRange: outputRange.map((_, tab) => tab), outputRange})
  }, [position, offsets])
  return <Animated.View testID="underline" style={[styles.bar, style, {transform: [{translateX}]}]} />
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: UNDERLINE_WIDTH,
    height: 2,
    borderRadius: 2,
    backgroundColor: colors.primary,
    pointerEvents: 'none',
  },
})
