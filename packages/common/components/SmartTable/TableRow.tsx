/*
 * Draws one row of the table, or its totals, as a line of cells that report a press with the row
 * and the column's code. Table mounts it in both of its lists. A row that is focused or tapped
 * leaves its key in touches, from which Table knows to keep it mounted once it is out of sight.
 */
import {coverWords} from '@tamo/tamo/text'
import {colors, fonts} from '@tamo/theme/constants'
import {isValidElement, memo} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {PressBox} from '../../blocks/PressBox'
import {XText, type XTextProps} from '../XText'
import {HAIRLINE, placeOf, ROW_HEIGHT, TEXT_ROOM, textAlignOf, widthOf} from './layout'
import {ShadowStrip} from './ShadowStrip'
import type {Row, SmartTableColumn, TableProps, Touches} from './types'

type TableRowProps = Pick<TableProps, 'onRowPress' | 'lastCellContainerStyle'> & {
  data: Row
  /**
   * The place in the caller's list, even after sorting, and 0 for the totals. A column's render
   * receives it.
   */
  rowIndex: number
  columns: SmartTableColumn[]
  touches?: Touches
  /** Its key. */
  name?: string
  /** Of a row that stands apart from the others, out of sight. Hidden, a field would lose its text on an iPhone. */
  top?: number
  striped?: boolean
  /** False leaves the room of locked columns empty. */
  showStatic?: boolean
  cellStyle?: StyleProp<ViewStyle>
  isLastRow?: boolean
}

function contentOf(column: SmartTableColumn, row: Row, rowIndex: number) {
  const value = row[column.code ?? '']
  const look: XTextProps = {
    numberOfLines: 2,
    semiBold: column.bold,
    style: [styles.text, {textAlign: textAlignOf(column)}],
  }
  if (typeof column.render === 'function') return coverWords(column.render(value, row, rowIndex), <XText {...look} />)
  // Null and undefined come out blank, but a count of 0 is drawn as 0.
  return <XText {...look}>{isValidElement(value) ? value : String(value ?? '')}</XText>
}

/**
 * Table keeps one touches object and changes it in place, so noting a row redraws nothing.
 */
export const TableRow = memo(function TableRow({
  data,
  rowIndex,
  columns,
  touches,
  name = '',
  top,
  striped,
  showStatic = true,
  onRowPress,
  cellStyle,
  isLastRow,
  lastCellContainerStyle,
}: TableRowProps) {
  // The totals come without onRowPress, so their cells have no handler. Members of a group are
  // keyed by place and get no cellStyle, which the group around them carries.
  const cell = (column: SmartTableColumn, place?: number, style?: StyleProp<ViewStyle>) => (
    <PressBox
      key={place}
      style={[styles.cell, {width: widthOf(column), alignItems: placeOf(column)}, style]}
      onPress={onRowPress && (() => onRowPress(data, column.code as string))}
    >
      {contentOf(column, data, rowIndex)}
      {column.isShowShadow ? <ShadowStrip /> : null}
    </PressBox>
  )
  return (
    <View
      style={[
        styles.row,
        striped && styles.striped,
        isLastRow && lastCellContainerStyle,
        top !== undefined && [styles.apart, {top}],
      ]}
      onFocus={() => touches?.rows.add(name)}
      // On an iPhone a throw ends like a tap.
      onTouchEnd={() => touches?.scrolled || touches?.rows.add(name)}
    >
      {columns.map(column => {
        const width = widthOf(column)
        if (column.group) {
          return (
            <View key={column.number} style={[styles.group, {width}, cellStyle, column.style]}>
              {column.group.map((member, place) => cell(member, place))}
            </View>
          )
        }
        // As in the header, a blank of the same width keeps the later columns in line.
        if (column.lock && !showStatic) return <View key={column.number} style={{width}} />
        return cell(column, column.number, [cellStyle, column.style])
      })}
    </View>
  )
})

/**
 * Table places rows by multiplying ROW_HEIGHT, so a row must not grow with its content. A row that
 * stands apart is absolute, or it would push the others down.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    borderBottomWidth: HAIRLINE,
    borderColor: colors.lineGrey,
    backgroundColor: '#ffffff',
  },
  striped: {backgroundColor: colors.greyBg},
  apart: {position: 'absolute', width: '100%'},
  group: {flexDirection: 'row'},
  cell: {justifyContent: 'center', borderRightWidth: HAIRLINE, borderColor: colors.lineGrey},
  // Two lines fit a row, so an amount that is wider than its column can still be read.
  text: {maxWidth: '100%', paddingHorizontal: TEXT_ROOM, fontSize: fonts.size13, lineHeight: 18},
})
