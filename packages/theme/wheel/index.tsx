import {type ReactNode, type Ref, useId, useImperativeHandle} from 'react'
import {Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {entriesIn, type GivenList, placesIn, rowAt} from '../entries'
import {byKeys} from './byKeys'
import {Drum, type DrumLook} from './Drum'
import {type Turning, useTurning} from './useTurning'

export type WheelHandle = {
  /** Turns the wheel to that row; it reports when it has come to rest there. */
  scrollToIndex: (index: number) => void
  /** The row in the middle right now, also while the wheel still turns. */
  shownIndex: () => number
  /** The row on which the last turn has ended. */
  restingIndex: () => number
  /** Ends a turn, if there is one, on the row in the middle, which is reported before this returns. */
  settle: () => boolean
}

/** Every index is a place in `rows`. */
type WheelProps<Row> = Pick<Turning, 'rowHeight' | 'index'> & {
  ref?: Ref<WheelHandle>
  rows: GivenList<Row>
  /** Told once the wheel has come to rest on another row. */
  onChange?: (index: number, row: Row) => void
  /** Told once after every turn, also one that ends on the row where it began. */
  onRest?: (index: number, row: Row) => void
  /** How many rows show at once; an odd number has one in the middle. */
  visibleRows: number
  renderRow: (row: Row, index: number, isMiddle: boolean) => ReactNode
  /** Lays the rows on a drum, not one below the other. */
  drum?: DrumLook
  style?: StyleProp<ViewStyle>
  disabled?: boolean
}

/** Turns, snaps and reports: the works under every picker. What the rows look like is up to the picker. */
export function Wheel<Row>({
  ref,
  rows: given,
  rowHeight,
  index,
  onChange,
  onRest,
  visibleRows,
  renderRow,
  drum,
  style,
  disabled = false,
}: WheelProps<Row>) {
  const entries = entriesIn(given)
  const places = placesIn(given)
  const count = entries.length
  const {middle, offset, scrollToIndex, shownIndex, restingIndex, settle, scrollProps} = useTurning({
    count,
    rowHeight,
    index: rowAt(places, index),
    onChange: row => onChange?.(places[row], entries[row]),
    onRest: row => onRest?.(places[row], entries[row]),
  })
  useImperativeHandle(ref, () => ({
    scrollToIndex: index => scrollToIndex(rowAt(places, index)),
    shownIndex: () => places[shownIndex()] ?? 0,
    restingIndex: () => places[restingIndex()] ?? 0,
    settle,
  }))
  const draw = (row: number) => renderRow(entries[row], places[row], row === middle)
  const beside = (visibleRows - 1) / 2
  const box = [{height: visibleRows * rowHeight, maxHeight: visibleRows * rowHeight}, style]

  // Flat rows move ahead of the script, so some wait out of sight.
  const reach = Math.ceil(beside) + (drum ? 0 : visibleRows)
  const rows = Array.from({length: 2 * reach + 1}, (_, place) => middle - reach + place).filter(
    row => row >= 0 && row < count,
  )

  const id = useId()
  const idOf = (row: number) => `${id}${row}`
  const flatRow = (row: number) => (
    <Pressable
      key={row}
      id={idOf(row)}
      role="option"
      aria-selected={row === middle}
      disabled={disabled}
      tabIndex={-1}
      style={[styles.row, {top: (row + beside) * rowHeight, height: rowHeight}]}
      onPress={() => scrollToIndex(row)}
    >
      {draw(row)}
    </Pressable>
  )
  const surface = (
    <Animated.ScrollView
      {...scrollProps}
      {...byKeys({disabled, middle: count ? idOf(middle) : undefined, rows: drum && rows.map(idOf)})}
      // On phones, the rows of a drum speak for it.
      accessibilityElementsHidden={Boolean(drum)}
      importantForAccessibility={drum ? 'no-hide-descendants' : 'auto'}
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
      <Drum
        {...drum}
        rows={rows}
        count={count}
        middle={middle}
        idOf={idOf}
        rowHeight={rowHeight}
        offset={offset}
        renderRow={draw}
        onTurn={disabled ? undefined : scrollToIndex}
      />
      {surface}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {position: 'absolute', right: 0, left: 0, justifyContent: 'center'},
  // The row that faces the person comes nearer, and would reach into the next wheel.
  drum: {justifyContent: 'center', overflow: 'hidden'},
})
