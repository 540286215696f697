/*
 * Draws a chip that shows and changes the sorting of one field. It keeps no state: the arrow and
 * the next direction both follow from `order`, and a tap only proposes a new order, so the chip
 * changes once its owner passes that order back.
 */
import type {SortOrder} from '@tamo/core/requests'
import {colors} from '@tamo/theme/constants'
import type {Given} from '@tamo/theme/entries'
import {memo} from 'react'
import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native'
import {XText} from '../../components/XText'

type TamoOrderCardProps = {
  /** The name is both the chip's text and the field that it sorts. */
  item: {name: string}
  order: Given<SortOrder>
  setOrder: (order: Required<SortOrder>) => void
  cardStyle?: StyleProp<ViewStyle>
}

/**
 * `meaning` goes into the accessibility label, as in "毛利，降序", which stands in for the bare arrow.
 */
const marks = {
  ASC: {arrow: '↑', color: colors.danger, meaning: '升序'},
  DESC: {arrow: '↓', color: colors.success, meaning: '降序'},
}

/** Sorts downwards first, then up and down in turn; it never goes back to unsorted. */
export const TamoOrderCard = memo(function TamoOrderCard({
  item: {name},
  order: given,
  setOrder,
  cardStyle,
}: TamoOrderCardProps) {
  const order = given as SortOrder
  // With `order` on "客流", the chip "毛利" gets '' here: no arrow, and DESC as its next direction.
  const direction = order.property === name ? order.direction : ''
  const next = direction === '' || direction === 'ASC' ? 'DESC' : 'ASC'
  // Both '' and a missing direction give no mark, and the label is then the name alone.
  const mark = direction ? marks[direction] : undefined
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={mark ? `${name}，${mark.meaning}` : name}
      style={[styles.chip, cardStyle]}
      onPress={() => setOrder({direction: next, property: name})}
    >
      <XText style={styles.name} numberOfLines={1}>
        {name}
      </XText>
      {mark ? <XText style={{color: mark.color}}>{mark.arrow}</XText> : null}
    </TouchableOpacity>
  )
})

const styles = StyleSheet.create({
  chip: {
    minWidth: 50,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  name: {flexShrink: 1},
})
