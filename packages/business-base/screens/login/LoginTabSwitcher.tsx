/*
 * Draws a row of tabs with a bar that slides under the chosen one. Each tab reports its layout,
 * `places` keeps it by the option's value, and the bar appears once the chosen tab has been
 * measured. A tap goes through `choose`, which tells the parent and also keeps the value here, so
 * the switcher works with or without a `value` from outside.
 */
import {whichPhone} from '@tamo/phone/device'
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {useEffect, useRef, useState} from 'react'
import {Animated, type LayoutRectangle, Pressable, StyleSheet, Text, View} from 'react-native'
import {IndicatorColours} from './laterParts'
import {loginStyles} from './loginStyles'

type Option = {label: string; value: string}

type LoginTabSwitcherProps = {
  defaultValue?: string
  value?: string
  options: Option[]
  onChange?: (value: string, option: Option) => void
}

const SLIDE = 300

export function LoginTabSwitcher({defaultValue, value, options, onChange}: LoginTabSwitcherProps) {
  const [tapped, setTapped] = useState(defaultValue ?? options[0]?.value ?? '')
  const [places, setPlaces] = useState<Record<string, LayoutRectangle | undefined>>({})
  const slidAt = useRef(0)
  // An empty `value` counts as none and falls back to the last tap.
  const selected = value || tapped
  const place = places[selected]

  function choose(option: Option) {
    // Drops taps while the bar slides: after a change at 1000, a tap at 1200 is ignored and one at
    // 1300 counts. With `Math.abs`, a clock that was set far back doesn't block the tabs until it
    // catches up.
    if (Math.abs(Date.now() - slidAt.current) < SLIDE) return
    // Tapping the chosen tab again starts no new pause, though `onChange` is still called.
    if (option.value !== selected) slidAt.current = Date.now()
    onChange?.(option.value, option)
    setTapped(option.value)
  }

  // The bar is centred by its own width of `normalize(36)`. If that comes to 36, a tab at x 100
  // with a width of 60 puts it at 100 + (60 - 36) / 2 = 112.
  return (
    <View style={styles.switcher}>
      <View accessibilityRole="tablist" style={styles.row}>
        {options.map(option => (
          <Pressable
            key={option.value}
            accessibilityRole="tab"
            aria-selected={option.value === selected}
            style={styles.tab}
            onPress={() => choose(option)}
            onLayout={({nativeEvent: {layout}}) => {
              // A page that lies under another measures nothing.
              if (layout.width) setPlaces(known => ({...known, [option.value]: layout}))
            }}
          >
            <Text style={option.value === selected ? loginStyles.tabItem_active : loginStyles.tabItem}>
              {option.label}
            </Text>
          </Pressable>
        ))}
      </View>
      {place ? <Indicator left={place.x + (place.width - normalize(36)) / 2} /> : null}
    </View>
  )
}

function Indicator({left}: {left: number}) {
  // Made once, at the first `left`, so the bar starts out in place and slides just for later
  // changes.
  const [translateX] = useState(() => new Animated.Value(left))
  useEffect(() => {
    const slide = Animated.timing(translateX, {toValue: left, duration: SLIDE, useNativeDriver: whichPhone() === 'ios'})
    slide.start()
    // Stops a slide that is still running when `left` changes; the next one sets out from where
    // the bar then stands.
    return () => slide.stop()
  }, [translateX, left])
  return (
    <Animated.View style={[loginStyles.indicator, styles.indicator, {transform: [{translateX}]}]}>
      <IndicatorColours />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  switcher: {paddingBottom: normalize(6)},
  row: {flexDirection: 'row', gap: TOKEN.space_7},
  tab: {height: normalize(40), justifyContent: 'flex-end', paddingBottom: normalize(8)},
  indicator: {position: 'absolute', left: 0, bottom: 0},
})
