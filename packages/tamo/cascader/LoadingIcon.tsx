/*
 * Draws a ring with two coloured sides and turns it for as long as it is mounted.
 */
import {useEffect, useState} from 'react'
import {Animated} from 'react-native'

export function LoadingIcon({size = 18, color = '#86909C'}: {size?: number; color?: string}) {
  // The initializer runs on the first render alone, so later renders keep the same value and don't
  // restart the effect.
  const [turn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // A turn ends at 360deg, which looks like 0deg, so the loop repeats without a jump.
    const turning = Animated.loop(Animated.timing(turn, {toValue: 1, duration: 1000, useNativeDriver: true}))
    turning.start()
    return () => turning.stop()
  }, [turn])
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label="加载中"
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: 2,
        borderColor: 'transparent',
        borderTopColor: color,
        borderRightColor: color,
        transform: [{rotate: turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']})}],
      }}
    />
  )
}
