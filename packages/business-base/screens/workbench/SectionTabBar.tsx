/*
 * Lays out tabs whose choice belongs to the parent: value says which is active, and a press only
 * calls onChange. Each tab and the bar itself report their widths through onLayout, and the
 * centres worked out from them serve both the scroll offset and the places of the underline. Until
 * the widths are in, the row doesn't scroll and no underline is drawn.
 */
import {UNDERLINE_WIDTH, Underline} from '@tamo/theme/underline'
import {useEffect, useRef, useState} from 'react'
import {Animated, type LayoutChangeEvent, Pressable, ScrollView, StyleSheet, Text} from 'react-native'
import {BAR_HEIGHT} from './places'

const themes = {
  default: {ground: '#fff', text: '#86909C', active: '#1C6AFF'},
  blue: {ground: '#1C6AFF', text: '#96C5FF', active: '#fff'},
}

export type SectionTabBarProps = {
  data: {value: string; label: string}[]
  value?: string
  onChange(value: string): void
  theme?: keyof typeof themes
  /** The underline is not shown yet. */
  loading?: boolean
}

/**
 * In ms, for the underline's wait, its fade and its move alike: it is fully visible 600 after
 * loading has ended.
 */
const DURATION = 300

/** A row of tabs that keeps the active one in its middle. */
export function SectionTabBar({data, value, onChange, theme = 'default', loading}: SectionTabBarProps) {
  const look = themes[theme]
  // One or two tabs share the width of the bar evenly and have nothing to scroll; from three on,
  // each takes the width of its label and padding.
  const scrolls = data.length > 2
  // -1 for a missing or unknown value: then no tab is active, the row stays where it is and the
  // underline is left out.
  const index = data.findIndex(tab => tab.value === value)
  const row = useRef<ScrollView>(null)

  // Keyed by tab value, with the bar's own width under 'bar', so no tab may have that value.
  const [widths, setWidths] = useState<Record<string, number | undefined>>({})
  const measure = (part: string, {nativeEvent: {layout}}: LayoutChangeEvent) => {
    // A width of 0 would wipe out a good measurement, so it is passed over. Giving back the same
    // object for an unchanged width spares another render.
    if (layout.width) setWidths(known => (known[part] === layout.width ? known : {...known, [part]: layout.width}))
  }
  // Widths of 80, 100 and 60 move left to 80, 180 and 240 and give the centres 40, 130 and 210. A
  // tab not yet measured counts as 0.
  let left = 0
  const centres = data.map(tab => {
    const width = widths[tab.value] ?? 0
    left += width
    return left - width / 2
  })

  // With a bar of 200, a centre of 210 gives an offset of 110; a centre of 40 would give -60 and
  // is held at 0.
  const offset = widths.bar && index >= 0 ? Math.max(0, centres[index] - widths.bar / 2) : undefined
  // The value counts too, though the effect doesn't read it: two early tabs can both have the
  // offset 0, and choosing one must still bring back a row that was scrolled by hand.
  useEffect(() => {
    if (offset !== undefined) row.current?.scrollTo({x: offset, animated: true})
  }, [offset, value])

  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The underline stays at opacity 0 while loading; without the prop, the fade begins at mount.
    if (loading) return
    const fade = Animated.timing(opacity, {toValue: 1, delay: DURATION, duration: DURATION, useNativeDriver: true})
    fade.start()
    return () => fade.stop()
  }, [loading, opacity])

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      aria-label="业务系统"
      scrollEnabled={scrolls}
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, {backgroundColor: look.ground}]}
      contentContainerStyle={!scrolls && styles.share}
      onLayout={event => measure('bar', event)}
    >
      {data.map((tab, at) => (
        <Pressable
          key={tab.value}
          role="tab"
          aria-selected={at === index}
          style={[styles.tab, !scrolls && styles.share]}
          onLayout={event => measure(tab.value, event)}
          onPress={() => onChange(tab.value)}
        >
          <Text
            numberOfLines={1}
            style={at === index ? [styles.active, {color: look.active}] : [styles.text, {color: look.text}]}
          >
            {tab.label}
          </Text>
        </Pressable>
      ))}
      {index >= 0 && left > 0 && (
        <Animated.View style={[styles.underline, {opacity}]}>
          <Underline
            index={index}
            duration={DURATION}
            places={centres.map(centre => centre - UNDERLINE_WIDTH / 2)}
            style={{backgroundColor: look.active}}
          />
        </Animated.View>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  bar: {height: BAR_HEIGHT, flexGrow: 0, borderRadius: 8, boxShadow: '0 2px 6px rgba(0,0,0,0.05)'},
  share: {flex: 1},
  tab: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12},
  text: {fontSize: 14},
  active: {fontSize: 15, fontWeight: '500'},
  underline: {position: 'absolute', left: 0, right: 0, bottom: 6, height: 2, pointerEvents: 'none'},
})
