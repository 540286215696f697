/*
 * Shows a list as a scrolling wheel inside a box of given size, or a notice when the list has no
 * entries. The outer component decides between the two; the inner one picks the starting row,
 * hands the list to the wheel and lays a white gradient over each end. When the wheel comes to
 * rest, its index and item are passed on as one object.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Gradient} from '@tamo/theme/gradient'
import {Wheel, type WheelHandle} from '@tamo/theme/wheel'
import {type Ref, useState} from 'react'
import {type DimensionValue, StyleSheet, View} from 'react-native'
import {ProText} from '../ProText'

type WheelItem = {label: string; value: unknown}

type WheelPickerProps<Item> = {
  ref?: Ref<WheelHandle>
  items: GivenList<Item>
  /** The wheel has come to rest. */
  onChange?: (rest: {index: number; item: Item}) => void
  initialSelectedIndex?: number
  width?: DimensionValue
  height?: number
}

/**
 * Also divides the height: 150 / 5 makes rows of 30. Each mask below covers 40%, which is two rows
 * of five, so the middle row stays clear; another count needs another mask height.
 */
const visibleRows = 5

/** A wheel of five rows that fade towards its ends. It keeps its place by itself. */
export function WheelPicker<Item extends WheelItem>({width, height = 150, ...wheel}: WheelPickerProps<Item>) {
  return (
    <View style={[styles.box, {width, height}]}>
      {entriesIn(wheel.items).length ? (
        <Rows {...wheel} height={height} />
      ) : (
        <ProText style={styles.empty}>暂无数据</ProText>
      )}
    </View>
  )
}
WheelPicker.displayName = 'WheelPicker'

function Rows<Item extends WheelItem>({
  ref,
  items,
  onChange,
  initialSelectedIndex = 0,
  height,
}: WheelPickerProps<Item> & {height: number}) {
  // Fixed at mounting, so a later `initialSelectedIndex` doesn't move the wheel. An index without
  // an item becomes 0: with three items, 7 starts at the first. A list that empties unmounts this,
  // and the next one starts afresh.
  const [start] = useState(items?.[initialSelectedIndex] ? initialSelectedIndex : 0)
  return (
    <>
      <Wheel
        ref={ref}
        rows={items}
        rowHeight={height / visibleRows}
        visibleRows={visibleRows}
        index={start}
        onRest={(index, item) => onChange?.({index, item})}
        renderRow={({label}) => (
          <ProText numberOfLines={1} style={styles.label}>
            {label}
          </ProText>
        )}
      />
      <Gradient colors={white} opacities={[1, 0.9, 0.7, 0.5]} style={[styles.mask, styles.upper]} />
      <Gradient colors={white} opacities={[0.5, 0.7, 0.9, 1]} style={[styles.mask, styles.lower]} />
    </>
  )
}

/**
 * One white for each of the four opacities.
 */
const white = Array<string>(4).fill(colors.white)

const styles = StyleSheet.create({
  box: {minWidth: 64, justifyContent: 'center'},
  empty: {color: colors.textGrey, textAlign: 'center'},
  label: {color: colors.black, fontSize: 20, textAlign: 'center'},
  mask: {position: 'absolute', width: '100%', height: '40%', borderColor: colors.lineGrey, pointerEvents: 'none'},
  upper: {top: 0, borderBottomWidth: 0.5},
  lower: {bottom: 0, borderTopWidth: 0.5},
})
