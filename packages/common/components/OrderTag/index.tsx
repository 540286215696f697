/*
 * Draws a sideways scrolling row of tags and keeps one order, a property with its direction, in
 * its own state. A press works out the next direction from that state, stores it and hands the
 * same object to the caller. Drawing reads the state again for a tag's arrow and spoken label. As
 * one order serves the whole row, a press on another tag takes the arrow off the first.
 */
import type {SortOrder} from '@tamo/core/requests'
import {colors, fonts} from '@tamo/theme/constants'
import {entriesIn, type Given, type GivenList} from '@tamo/theme/entries'
import {memo, useState} from 'react'
import {Pressable, ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'

export type OrderTagProps = {
  /** `value` is the property that a tag sorts by. */
  data?: GivenList<{label: string; value: string}>
  /** Read once. */
  defaultTag?: Given<SortOrder> | null
  onPress?: (order: Required<SortOrder>) => void
  tagStyle?: StyleProp<ViewStyle>
}

const following = {ASC: 'DESC', DESC: '', '': 'ASC'} as const

const markers = {
  ASC: {sign: '↑', spoken: '升序', color: colors.danger},
  DESC: {sign: '↓', spoken: '降序', color: colors.success},
}

/** A row of properties to sort by: each press goes on from rising to falling to none. */
export const OrderTag = memo(function OrderTag({data, defaultTag, onPress, tagStyle}: OrderTagProps) {
  const [order, setOrder] = useState(defaultTag as SortOrder | null | undefined)
  // A tag that isn't the one sorted by counts as '', so its first press gives ASC, wherever the
  // other tag stood.
  const directionOf = (property: string) => (order?.property === property && order.direction) || ''

  function press(property: string) {
    // After DESC comes '', which `??` lets stand and reports like the rest; `||` would turn it
    // into ASC, and no press could end the sorting.
    const next = {direction: following[directionOf(property)] ?? 'ASC', property}
    setOrder(next)
    onPress?.(next)
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tags}
    >
      {entriesIn(data).map(({label, value}, place) => {
        const direction = directionOf(value)
        const marker = direction ? markers[direction] : undefined
        return (
          <Pressable
            key={place}
            role="button"
            aria-label={marker ? `${label} ${marker.spoken}` : label}
            style={[styles.tag, tagStyle]}
            onPress={() => press(value)}
          >
            <Text style={styles.label}>{label}</Text>
            {marker ? <Text style={[styles.label, {color: marker.color}]}>{marker.sign}</Text> : null}
          </Pressable>
        )
      })}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  row: {flexGrow: 0, flexShrink: 0, marginTop: 8},
  tags: {gap: 8},
  tag: {
    minWidth: 50,
    height: 28,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  label: {color: colors.second, fontSize: fonts.size13},
})
