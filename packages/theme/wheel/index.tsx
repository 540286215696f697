import {type ReactNode, useEffect, useRef} from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

type WheelProps = {
  count: number
  rowHeight: number
  /** How many rows show at once; an odd number has one in the middle. */
  visibleRows: number
  /** The row in the middle. */
  index: number
  /** Told once the wheel has come to rest on another row. */
  onChange: (index: number) => void
  /** `offset` is how far the wheel has been turned, for rows that bend or fade on their way. */
  renderRow: (index: number, offset: Animated.Value) => ReactNode
  style?: StyleProp<ViewStyle>
  disabled?: boolean
}

/** Turns, snaps and reports: the works under every picker. What the rows look like is up to the picker. */
export function Wheel({
  count,
  rowHeight,
  visibleRows,
  index,
  onChange,
  renderRow,
  style,
  disabled = false,
}: WheelProps) {
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(new Animated.Value(index * rowHeight)).current
  const resting = useRef(index)

  useEffect(() => {
    if (resting.current === index) return
    resting.current = index
    scroll.current?.scrollTo({y: index * rowHeight, animated: false})
    offset.setValue(index * rowHeight)
  }, [index, rowHeight, offset])

  const rest = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Thrown beyond its ends it rests on the last row there.
    const row = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.y / rowHeight), count - 1))
    if (row === resting.current) return
    resting.current = row
    onChange(row)
  }
  const letGo = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    // An iPhone tells of no momentum when the finger leaves the wheel right on a row.
    const {velocity, contentOffset} = event.nativeEvent
    if (!velocity?.y && contentOffset.y % rowHeight === 0) rest(event)
  }

  return (
    <Animated.ScrollView
      ref={scroll}
      style={[{height: visibleRows * rowHeight, maxHeight: visibleRows * rowHeight}, style]}
      contentContainerStyle={{paddingVertical: ((visibleRows - 1) / 2) * rowHeight}}
      contentOffset={{x: 0, y: index * rowHeight}}
      snapToInterval={rowHeight}
      decelerationRate="fast"
      scrollEventThrottle={16}
      scrollEnabled={!disabled}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      onScroll={Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {useNativeDriver: true})}
      onScrollEndDrag={letGo}
      onMomentumScrollEnd={rest}
    >
      {Array.from({length: count}, (_, row) => (
        <Pressable
          key={row}
          disabled={disabled}
          tabIndex={-1}
          style={{height: rowHeight, justifyContent: 'center'}}
          onPress={() => scroll.current?.scrollTo({y: row * rowHeight, animated: true})}
        >
          {renderRow(row, offset)}
        </Pressable>
      ))}
    </Animated.ScrollView>
  )
}
