/*
 * Draws a pill of entries with a white knob that slides to the chosen one. The choice is a place
 * in the list, kept in state: it comes from `value` when an entry first matches, and afterwards
 * only from presses, so a later `value` no longer moves the knob. Every change of place starts a
 * new slide.
 */
import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useEffect, useState} from 'react'
import {Animated, Pressable, StyleSheet, View, type ViewProps} from 'react-native'
import {sameValue} from '../XTagSelect/choice'
import {XText} from '../XText'

type XToggleTabProps<Value> = BoxStyleProps &
  ViewProps & {
    /** The knob fits three entries. */
    field?: GivenList<{name: string; value: Value}>
    /** Read once, as soon as an entry has it. */
    value?: Value | null
    /**
     * Called on every press, even on the entry that is already chosen.
     */
    onChange?: (value: Value) => void
    /** For a coloured background. */
    light?: boolean
  }

/**
 * The knob stands at 1, 41 or 81 from the left; at the third place it ends at 121 of the pill's
 * 123.
 */
const KNOB = 40

export function XToggleTab<Value>({field: entries, value, onChange, light, style, ...rest}: XToggleTabProps<Value>) {
  const field = entriesIn(entries)
  const [chosen, choose] = useState<number>()
  // Of several entries with an equal value the last is taken; without a match this is -1.
  const given = chosen ?? field.findLastIndex(item => sameValue(item.value, value))
  // Set while rendering, which React allows for a component's own state. It happens once, since
  // `chosen` is defined from then on.
  if (chosen === undefined && given >= 0) choose(given)
  // Without a match the first entry is shown as chosen, but nothing is stored, so entries that
  // come later can still match.
  const current = Math.max(0, given)
  const [left] = useState(() => new Animated.Value(1))
  useEffect(() => {
    // The native driver cannot animate `left`, which belongs to the layout.
    const slide = Animated.timing(left, {toValue: current * KNOB + 1, duration: 300, useNativeDriver: false})
    slide.start()
    return () => slide.stop()
  }, [left, current])

  // Must stay below the hooks, whose number may not change between renders. The choice outlives a
  // time without entries.
  if (!field.length) return null
  const [look, view] = splitView(rest)
  return (
    <View role="radiogroup" {...view} style={[styles.pill, light && styles.light, look, style]}>
      <Animated.View style={[styles.knob, {left}]} />
      {field.map((item, index) => (
        <Pressable
          key={index}
          role="radio"
          aria-checked={index === current}
          style={styles.item}
          onPress={() => {
            choose(index)
            onChange?.(item.value)
          }}
        >
          <XText size13 primary white={index !== current} numberOfLines={1} style={styles.label}>
            {item.name}
          </XText>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    width: 123,
    height: 27,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12.5,
    backgroundColor: colors.primary,
  },
  light: {backgroundColor: 'rgba(255,255,255,.3)'},
  knob: {position: 'absolute', width: KNOB, height: 25, borderRadius: 12.5, backgroundColor: colors.white},
  item: {flex: 1, alignSelf: 'stretch', justifyContent: 'center'},
  label: {textAlign: 'center'},
})
