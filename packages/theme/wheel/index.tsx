import type {ReactNode} from 'react'
import {Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Drum, type DrumLook} from './Drum'
import {type Turning, useTurning} from './useTurning'

export type {WheelHandle} from './useTurning'

type WheelProps = Turning & {
  /** How many rows show at once; an odd number has one in the middle. */
  visibleRows: number
  renderRow: (index: number) => ReactNode
  /** Lays the rows on a drum, not one below the other. */
  drum?: DrumLook
  style?: StyleProp<ViewStyle>
  disabled?: boolean
}

/** Turns, snaps and reports: the works under every picker. What the rows look like is up to the picker. */
export function Wheel({visibleRows, renderRow, drum, style, disabled = false, ...turning}: WheelProps) {
  const {count, rowHeight} = turning
  const {middle, offset, scrollToIndex, scrollProps} = useTurning(turning)
  const beside = (visibleRows - 1) / 2
  const box = [{height: visibleRows * rowHeight, maxHeight: visibleRows * rowHeight}, style]

  // Flat rows move ahead of the script, so some wait out of sight.
  const reach = Math.ceil(beside) + (drum ? 0 : visibleRows)
  const rows = Array.from({length: 2 * reach + 1}, (_, place) => middle - reach + place).filter(
    row => row >= 0 && row < count,
  )

  const flatRow = (row: number) => (
    <Pressable
      key={row}
      role="option"
      aria-selected={row === middle}
      disabled={disabled}
      tabIndex={-1}
      style={[styles.row, {top: (row + beside) * rowHeight, height: rowHeight}]}
      onPress={() => scrollToIndex(row)}
    >
      {renderRow(row)}
    </Pressable>
  )
  const surface = (
    <Animated.ScrollView
      {...scrollProps}
      testID="wheel"
      style={drum ? StyleSheet.absoluteFill : box}
      contentContainerStyle={{height: (count + 2 * beside) * rowHeight}}
      snapToInterval={rowHeight}
      decelerationRate="fast"
      scrollEventThrottle={16}
      scrollEnabled={!disabled}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
    >
      {drum ? null : rows.map(flatRow)}
    </Animated.ScrollView>
  )
  if (!drum) return surface
  return (
    <View style={[styles.drum, box]}>
      <Drum {...drum} rows={rows} middle={middle} rowHeight={rowHeight} offset={offset} renderRow={renderRow} />
      {surface}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {position: 'absolute', right: 0, left: 0, justifyContent: 'center'},
  // The row that faces the person comes nearer, and would reach into the next wheel.
  drum: {justifyContent: 'center', overflow: 'hidden'},
})
