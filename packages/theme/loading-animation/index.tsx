/*
 * Draws three dots from one shared clock. `phase` runs from 0 to 1 in 1.1 seconds and starts over
 * until unmount, and each dot reads its own stretch of it for both height and size.
 */
import {useEffect, useRef} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {colors} from '../constants'

const dots = [colors.primary, colors.primary_reduce, colors.primary_reduce3]

/** The app's one picture of waiting: three dots that swing in turn. */
export function LoadingAnimation() {
  const phase = useRef(new Animated.Value(0)).current

  useEffect(() => {
    const swing = Animated.loop(
      Animated.timing(phase, {toValue: 1, duration: 1100, easing: Easing.linear, useNativeDriver: true}),
    )
    swing.start()
    return () => swing.stop()
  }, [phase])

  return (
    <View style={styles.row} accessible accessibilityRole="progressbar" accessibilityLabel="加载中">
      {dots.map((color, place) => {
        const start = 0.05 + place * 0.15
        // The last dot gets [0, 0.35, 0.55, 0.75, 1]: it rests, peaks at 0.55 and is down again at
        // 0.75. Each dot rests at both ends, so the jump from 1 to 0 doesn't show. A fifth dot
        // would pass 1 and break the rising order.
        const inputRange = [0, start, start + 0.2, start + 0.4, 1]
        return (
          <Animated.View
            key={color}
            style={[
              styles.dot,
              {
                backgroundColor: color,
                transform: [
                  {translateY: phase.interpolate({inputRange, outputRange: [0, 0, -10, 0, 0]})},
                  {scale: phase.interpolate({inputRange, outputRange: [0.85, 0.85, 1.1, 0.85, 0.85]})},
                ],
              },
            ]}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {width: 100, height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  dot: {width: 12, height: 12, marginHorizontal: 5, borderRadius: 6},
})
