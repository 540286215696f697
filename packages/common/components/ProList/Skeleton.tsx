/*
 * Draws ten grey cards that fade in and out together until the component unmounts. One animated
 * opacity drives them all, started by an effect and stopped by its cleanup, so the pulse itself
 * causes no draws.
 */
import {colors} from '@tamo/theme/constants'
import {useEffect, useRef} from 'react'
import {Animated, StyleSheet, View} from 'react-native'

const cards = Array.from({length: 10}, (_, place) => place)
/**
 * The widths also serve as keys, so no two may be equal.
 */
const lines = ['49.5%', '100%', '90.7%', '81.4%'] as const

/** Cards without content, where the rows will be. */
export function Skeleton() {
  // Kept over draws; a new value at each one would restart the effect and make the pulse jump.
  const opacity = useRef(new Animated.Value(1)).current

  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, {toValue, duration: 700, useNativeDriver: true})
    // From 1 down to 0.4 and back takes 1.4 seconds. Each round ends at the opacity where the next
    // begins, so the loop shows no seam.
    const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]))
    pulse.start()
    return () => pulse.stop()
  }, [opacity])

  return (
    <View style={styles.cards} accessible accessibilityRole="progressbar" accessibilityLabel="加载中">
      {cards.map(place => (
        <View key={place} style={styles.card}>
          <Animated.View style={[styles.content, {opacity}]}>
            {lines.map(width => (
              <View key={width} style={[styles.line, {width}]} />
            ))}
            <View style={styles.foot}>
              <View style={styles.person}>
                <View style={styles.face} />
                <View style={[styles.line, styles.name]} />
              </View>
              <View style={[styles.line, styles.date]} />
            </View>
          </Animated.View>
        </View>
      ))}
    </View>
  )
}

/**
 * Ten cards may be taller than the space they get; `overflow` cuts off the rest.
 */
const styles = StyleSheet.create({
  cards: {flex: 1, marginHorizontal: 12, overflow: 'hidden'},
  card: {marginTop: 8, padding: 12, borderRadius: 12, backgroundColor: colors.white},
  content: {gap: 8},
  line: {height: 14, borderRadius: 4, backgroundColor: colors.btnGrey},
  foot: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  person: {width: 140, flexDirection: 'row', alignItems: 'center', gap: 8},
  face: {width: 20, height: 20, borderRadius: 10, backgroundColor: colors.btnGrey},
  name: {width: 60},
  date: {width: 100},
})
