/*
 * Draws a track and a knob, and works out width, travel and colour from the height and the on
 * state. That state is the owner's value or the switch's own; a press asks for its opposite, and
 * an effect then slides the knob to the new place.
 */
import {use, useEffect, useState} from 'react'
import {Animated, Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {FieldName} from '../field-name'
import {useGivenOrOwn, type ValueProps} from '../held'
import {useLocale} from '../theme'

type TamoSwitchProps = Omit<PressableProps, 'style' | 'children' | 'onPress'> &
  ValueProps<boolean> & {
    /** Its height. */
    size?: number
    activeColor?: string
    inactiveColor?: string
    /**
     * A switch_size given here wins over size.
     */
    theme?: {switch_size?: number; switch_width_ratio?: number}
    /** Of a view around it. */
    style?: StyleProp<ViewStyle>
  }

const rim = 2

/** Drawn by hand: the phone's own switch has one size only. */
export function TamoSwitch({
  size = 24,
  activeColor,
  inactiveColor,
  theme: {switch_size: height = size, switch_width_ratio: ratio = 5 / 3} = {},
  value,
  defaultValue,
  onChange,
  style,
  ...pressable
}: TamoSwitchProps) {
  const {Theme} = useLocale({})
  const name = use(FieldName)
  const [on, change] = useGivenOrOwn({value, defaultValue, onChange})
  const width = height * ratio
  // At a height of 24 the track is 40 wide, the knob 20 and its way 16: with a rim of 2 at either
  // side that fills the 40.
  const knob = height - 2 * rim
  const place = on ? width - height : 0
  const backgroundColor = on ? (activeColor ?? Theme.primary6) : (inactiveColor ?? Theme.border1)

  // Starts at the place itself, so a switch that is on from the beginning doesn't slide there.
  const [translateX] = useState(() => new Animated.Value(place))
  useEffect(() => {
    const motion = Animated.timing(translateX, {toValue: place, duration: 150, useNativeDriver: true})
    motion.start()
    // Pressed again within the 150 ms, the knob turns round from where it is.
    return () => motion.stop()
  }, [translateX, place])

  return (
    <View style={style}>
      <Pressable
        role="switch"
        accessibilityLabel={name}
        aria-checked={Boolean(on)}
        {...pressable}
        onPress={() => change(!on)}
        style={[styles.track, {width, height, backgroundColor}, pressable.disabled && styles.disabled]}
      >
        <Animated.View style={[styles.knob, {width: knob, height: knob, transform: [{translateX}]}]} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  track: {padding: rim, borderRadius: 999},
  knob: {borderRadius: 999, backgroundColor: '#fff', boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)'},
  disabled: {opacity: 0.4},
})
