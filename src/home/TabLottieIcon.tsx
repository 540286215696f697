import {on} from '@tamo/phone/events'
import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {Path, Svg} from 'react-native-svg'

/** What a layer is at the start, in the middle and at the end of the animation. */
type Course = [number, number, number]

/** Paths are drawn on a square of 256. */
export type TabAnimation = {duration: number; layers: {path: string; opacity: Course; scale: Course}[]}

type Props = {
  source: TabAnimation
  size?: number
  /** Key of the tab that the icon belongs to. */
  route: string
  color: string
}

/** Plays once when its tab is pressed; a press on another tab takes it back to the first frame. */
export function TabLottieIcon({source, size = 24, route, color}: Props) {
  const [progress] = useState(() => new Animated.Value(0))

  useEffect(
    () =>
      on('tabPressAnimation', pressed => {
        progress.stopAnimation()
        progress.setValue(0)
        if (pressed !== route) return
        const {duration} = source
        Animated.timing(progress, {
          toValue: 1,
          duration,
          easing: Easing.out(Easing.quad),
          useNativeDriver: true,
        }).start()
      }),
    [progress, route, source],
  )

  const along = (outputRange: Course) => progress.interpolate({inputRange: [0, 0.6, 1], outputRange})
  return (
    <View style={{width: size, height: size}}>
      {source.layers.map(({path, opacity, scale}) => (
        <Animated.View
          key={path}
          style={[StyleSheet.absoluteFill, {opacity: along(opacity), transform: [{scale: along(scale)}]}]}
        >
          <Svg width={size} height={size} viewBox="0 0 256 256">
            <Path d={path} fill={color || 'currentColor'} />
          </Svg>
        </Animated.View>
      ))}
    </View>
  )
}
