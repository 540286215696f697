// biome-ignore-all lint/suspicious/noArrayIndexKey: rows and columns have nothing but their places
import {boxStyle} from '@tamo/common/styles/boxStyle'
import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList, type GivenRecord, placesIn} from '@tamo/theme/entries'
import type {ReactNode} from 'react'
import {type DimensionValue, ScrollView, StyleSheet, View} from 'react-native'
import {widestCell, XTableCell} from './XTableCell'
import {XTableRow} from './XTableRow'

export {XTableCell, XTableRow}

type Column = {
  name?: string
  /** The field of a row that stands here; "index" is the row's number, from 1. */
  value: string
  width?: DimensionValue
  flex?: number
  color?: string | null
}

type XTableProps = {
  field?: GivenList<Column>
  list?: GivenList<GivenRecord>
  /** In the place of the header row. */
  tHead?: ReactNode
  /** In the place of the other rows. */
  children?: ReactNode
  /** Of the body. */
  height?: DimensionValue
  canScroll?: boolean
  canHorizontalScroll?: boolean
  /** Of the header row. */
  hasBg?: boolean
  onRow?: (index: number) => void
}

/** A small table that draws all its rows. */
export function XTable({
  field,
  list,
  tHead,
  children,
  height,
  canScroll = true,
  canHorizontalScroll,
  hasBg,
  onRow,
}: XTableProps) {
  // A table that scrolls across would grow as wide as its longest text.
  const maxWidth = canHorizontalScroll ? widestCell : undefined
  const head = tHead || (
    <XTableRow hasBorderBottom hasBg={hasBg}>
      {entriesIn(field).map(({name, width, flex}, place) => (
        <XTableCell key={place} bold name={name} width={width} flex={flex} maxWidth={maxWidth} />
      ))}
    </XTableRow>
  )
  const rows =
    children ||
    entriesIn(list).map((row, index) => (
      <XTableRow key={index} hasBg={index % 2 === 0} onPress={onRow && (() => onRow(placesIn(list)[index]))}>
        {entriesIn(field).map(({value, width, flex, color}, place) => {
          const cell = value === 'index' ? {name: index + 1} : {name: row[value], color: color ?? undefined}
          return <XTableCell key={place} {...cell} width={width} flex={flex} maxWidth={maxWidth} />
        })}
      </XTableRow>
    ))
  const body = boxStyle({height, flexGrow: 0})
  const table = (
    <View style={styles.table}>
      {coverWords(head)}
      {canScroll ? (
        <ScrollView nestedScrollEnabled style={body}>
          {coverWords(rows)}
        </ScrollView>
      ) : (
        <View style={body}>{coverWords(rows)}</View>
      )}
    </View>
  )
  if (!canHorizontalScroll) return table
  return (
    <ScrollView horizontal style={styles.across} contentContainerStyle={styles.wide}>
      {table}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // Without a height the body scrolls in the room that the page has left.
  table: {minWidth: '100%', flexShrink: 1, backgroundColor: colors.white},
  across: {backgroundColor: colors.white},
  wide: {minWidth: '100%'},
})
