/*
 * Draws a strip of segments, one of which can be chosen by a press. Bare values and records in
 * `options` are first brought to one record shape, and the chosen segment is the one whose value
 * equals `value` or, where that is null or undefined, the strip's own state. A press writes that
 * state and then reports the value, so an owner that passes `value` has to pass the new one back
 * for the strip to move.
 */
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {colors} from '@tamo/theme/foundation'
import {type ReactNode, useState} from 'react'
import {type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native'
import {coverWords} from '../text'
import type {TabKey} from './types'

type Option<Value> = {label: ReactNode; value: Value; icon?: ReactNode; disabled?: boolean}

type TamoTabsButtonProps<Value extends TabKey> = {
  options?: GivenList<Value | Option<Value>>
  /** While given, it alone decides what is shown as chosen. */
  value?: Value | null
  defaultValue?: Value | null
  /**
   * Told of a press on the chosen segment too, so the same value can come twice in a row.
   */
  onChange?: (value: Value) => void
  size?: keyof typeof sizes
  shape?: 'default' | 'round'
  vertical?: boolean
  /** Fills its parent. */
  block?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** Without effect. */
  name?: string
}

const sizes = {
  small: {height: 24, paddingHorizontal: 6, fontSize: 12},
  middle: {height: 28, paddingHorizontal: 8, fontSize: 13},
  large: {height: 36, paddingHorizontal: 12, fontSize: 14},
}

/** A segment is rounded where it lies in a corner of the strip. */
function corners(first: boolean, last: boolean, vertical: boolean): ViewStyle {
  // In a row of three the first segment gets 4 on both left corners, the second none and the third
  // 4 on both right ones. In a column the first gets both top corners instead. One alone is first
  // and last, and round all over.
  const start = first ? 4 : 0
  const end = last ? 4 : 0
  return {
    borderTopLeftRadius: start,
    borderTopRightRadius: vertical ? start : end,
    borderBottomLeftRadius: vertical ? end : start,
    borderBottomRightRadius: end,
  }
}

export function TamoTabsButton<Value extends TabKey>({
  options,
  value,
  defaultValue,
  onChange,
  size = 'middle',
  shape = 'default',
  vertical = false,
  block = true,
  disabled = false,
  style,
}: TamoTabsButtonProps<Value>) {
  // Read at the first draw only: a `defaultValue` that changes later has no effect.
  const [own, setOwn] = useState(value ?? defaultValue)
  // `fontSize` is for the texts, the rest for the box of each segment. A size that is not in the
  // table is drawn as `middle`.
  const {fontSize, ...box} = sizes[size] ?? sizes.middle
  const round = shape === 'round' && styles.round
  const records = entriesIn<Value | Option<Value>>(options).map(
    (option): Option<Value> => (typeof option === 'object' ? option : {label: option, value: option}),
  )

  // On a phone, `flex` alone has no height wherever the parent has none. A padding counts there; the segments lie in it.
  const least = box.height * (vertical ? records.length : 1) - 2
  // The strip's `paddingTop` is set after `style` and would hide the owner's, so that is added in,
  // looked up from the narrowest property to the widest. With `paddingTop` 12 and
  // `paddingVertical` 4, a middle row gets 26 + 12 = 38. A percentage is no number and counts as
  // 0.
  const given = StyleSheet.flatten(style)
  const above = Number(given?.paddingTop ?? given?.paddingVertical ?? given?.padding) || 0

  return (
    <View
      role="tablist"
      style={[
        styles.strip,
        round,
        !vertical && [styles.row, {height: box.height}],
        block && styles.share,
        disabled && styles.faded,
        style,
        block && {paddingTop: least + above},
      ]}
    >
      {records.map((option, index) => {
        // Strict equality: a `value` of 0 counts as given, and `'1'` does not choose 1.
        const chosen = option.value === (value ?? own)
        const off = disabled || Boolean(option.disabled)
        const label = [styles.label, {fontSize}, chosen && styles.chosenLabel, off && styles.offLabel]
        // The negative margin draws the segments back over the padding: in a row each of them, in
        // a column just the first, as the others follow it. `marginTop` overrides the `margin` of
        // the chosen style, so its 1 is taken off here again: -27 instead of -26 in a middle row.
        return (
          <TouchableOpacity
            key={option.value}
            accessibilityRole="tab"
            aria-selected={chosen}
            disabled={off}
            activeOpacity={0.7}
            style={[
              styles.segment,
              box,
              vertical ? styles.stacked : styles.share,
              round || corners(index === 0, index === records.length - 1, vertical),
              chosen && styles.chosen,
              block && !(vertical && index) && {marginTop: -least - Number(chosen)},
              off && styles.faded,
            ]}
            onPress={() => {
              setOwn(option.value)
              onChange?.(option.value)
            }}
          >
            {option.icon ? <View style={styles.icon}>{coverWords(option.icon, <Text style={label} />)}</View> : null}
            <Text numberOfLines={1} style={label}>
              {option.label}
            </Text>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {borderWidth: 1, borderColor: '#DCDFEA', borderRadius: 4},
  row: {flexDirection: 'row', alignItems: 'center'},
  round: {borderRadius: 100},
  share: {flex: 1},
  stacked: {flexGrow: 1},
  faded: {opacity: 0.5},
  segment: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  // Its border lies over that of the strip.
  chosen: {zIndex: 1, margin: -1, borderWidth: 1, borderColor: colors.primary},
  icon: {marginRight: 4},
  label: {flexShrink: 1, textAlign: 'center', color: '#86909C', fontWeight: '400'},
  chosenLabel: {color: colors.primary, fontWeight: '600'},
  offLabel: {color: '#C9CDD4'},
})
