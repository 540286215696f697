import {type ReactNode, useEffect, useRef} from 'react'
import {
  AccessibilityInfo,
  Animated,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

export type DrumLook = {rowStyle?: StyleProp<ViewStyle>; focusColor: ColorValue}

type DrumProps = DrumLook & {
  rows: number[]
  count: number
  middle: number
  idOf: (row: number) => string
  rowHeight: number
  offset: Animated.Value
  renderRow: (index: number) => ReactNode
  onTurn?: (row: number) => void
}

const degreesPerRow = 22

/** What a screen reader offers at each row, and how far beyond that row it turns: only few of them show at once. */
const turns = {activate: 0, forward: 10, back: -10}
const actions = [
  {name: 'activate', label: '选择'},
  {name: 'forward', label: '后 10 项'},
  {name: 'back', label: '前 10 项'},
]

/** Rows on the face of a drum that the scroll offset turns, and a frame round the one in front. */
export function Drum({
  rows,
  count,
  middle,
  idOf,
  rowHeight,
  offset,
  renderRow,
  onTurn,
  rowStyle,
  focusColor,
}: DrumProps) {
  const radius = Math.ceil(rowHeight / 2 / Math.sin((degreesPerRow / 2) * (Math.PI / 180)))
  // At 90 degrees a thing faces the person.
  const onFace = <Angle,>(rotateX: Angle) => ({
    transform: [{perspective: 5 * radius}, {rotateX}, {translateY: radius}, {rotateX: '-90deg'}],
  })
  const angleOf = (row: number) =>
    offset.interpolate({
      inputRange: [row * rowHeight, (row + 1) * rowHeight],
      outputRange: ['90deg', `${90 + degreesPerRow}deg`],
    })

  // The row that a screen reader has turned from may be gone by then.
  const front = useRef<View>(null)
  const aim = useRef<number>(undefined)
  useEffect(() => {
    if (middle !== aim.current || !front.current) return
    aim.current = undefined
    AccessibilityInfo.sendAccessibilityEvent(front.current, 'focus')
  }, [middle])
  const turnTo = (row: number) => {
    const next = Math.max(0, Math.min(row, count - 1))
    if (next === middle) return
    aim.current = next
    onTurn?.(next)
  }

  return (
    <>
      {rows.map(row => (
        <Animated.View
          key={row}
          ref={row === middle ? front : undefined}
          id={idOf(row)}
          accessible
          role="option"
          aria-selected={row === middle}
          accessibilityActions={onTurn && actions}
          onAccessibilityAction={({nativeEvent}) => turnTo(row + turns[nativeEvent.actionName as keyof typeof turns])}
          // On an iPhone, a press without an action touches what lies above.
          onAccessibilityTap={() => turnTo(row)}
          style={[rowStyle, styles.row, row !== middle && styles.dimmed, onFace(angleOf(row))]}
        >
          {renderRow(row)}
        </Animated.View>
      ))}
      <View style={[styles.focus, {height: rowHeight + 4, borderColor: focusColor}, onFace('90deg')]} />
    </>
  )
}

const styles = StyleSheet.create({
  row: {position: 'absolute'},
  dimmed: {opacity: 0.55},
  focus: {position: 'absolute', width: '100%', borderTopWidth: 0.5, borderBottomWidth: 0.5},
})
