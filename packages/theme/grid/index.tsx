import {createContext, useContext} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'

const COLUMNS = 24

const Gap = createContext(0)

type GridProps = ViewProps & {gap?: number; rowGap?: number}

/** A row of 24 columns, whose cells go on in the next line when it is full. Its outer cells touch its edges. */
export function Grid({gap = 0, rowGap = gap, style, children, ...view}: GridProps) {
  return (
    <View {...view} style={[styles.row, {marginHorizontal: -gap / 2, rowGap}, style]}>
      <Gap value={gap}>{children}</Gap>
    </View>
  )
}

/** A cell of `span` columns; without one, as wide as what it holds. */
export function Col({span, style, ...view}: ViewProps & {span?: number}) {
  const gap = useContext(Gap)
  // Rounded down: three thirds that come to a hair more than the whole would wrap.
  const width = span ? (`${Math.floor((span / COLUMNS) * 1e5) / 1e3}%` as const) : undefined
  return <View {...view} style={[styles.cell, {width, paddingHorizontal: gap / 2}, style]} />
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {maxWidth: '100%'},
})
