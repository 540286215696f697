import type {ReactNode} from 'react'
import {Animated, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

export type DrumLook = {rowStyle?: StyleProp<ViewStyle>; focusColor: ColorValue}

type DrumProps = DrumLook & {
  rows: number[]
  middle: number
  rowHeight: number
  offset: Animated.Value
  renderRow: (index: number) => ReactNode
}

const degreesPerRow = 22

/** Rows on the face of a drum that the scroll offset turns, and a frame round the one in front. */
export function Drum({rows, middle, rowHeight, offset, renderRow, rowStyle, focusColor}: DrumProps) {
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

  return (
    <>
      {rows.map(row => (
        <Animated.View
          key={row}
          role="option"
          aria-selected={row === middle}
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
