/*
 * Draws the row of column titles and turns a press on a sortable one into a new sort order. Table
 * draws it twice, once for the whole width and once for the locked columns laid over it, and both
 * read the order from TableContext, so their arrows agree. A press stores the next order there,
 * then either tells a caller that sorts for itself or sorts the shown rows. A title that opens the
 * settings does that instead of sorting.
 */
import {TamoIcon} from '@tamo/common/assets/icons'
import {colors} from '@tamo/theme/constants'
import {isValidElement, memo, use} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {PressBox} from '../../blocks/PressBox'
import {XText} from '../XText'
import {HAIRLINE, placeOf, ROW_HEIGHT, TEXT_ROOM, textAlignOf, widthOf} from './layout'
import {ShadowStrip} from './ShadowStrip'
import {opensSettings} from './settings'
import {nextDirection, sortRows} from './sorting'
import {TableContext} from './TableContext'
import {TableOpenSettingCell} from './TableOpenSettingCell'
import type {SmartTableColumn, SubColumn} from './types'

type TableHeaderProps = {
  columns: SmartTableColumn[]
  /** False leaves the room of locked columns empty. */
  showStatic?: boolean
  /** The height. */
  itemHeader?: number
  cellStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  headerContainerStyle?: StyleProp<ViewStyle>
}

export const TableHeader = memo(function TableHeader({
  columns,
  showStatic = true,
  itemHeader: height = ROW_HEIGHT,
  cellStyle,
  titleStyle,
  headerContainerStyle,
}: TableHeaderProps) {
  const {dataSource, orders, setOrders, setDataSource, setSelfOrder} = use(TableContext)
  // An order names its column by title when the caller sorts and by code otherwise. Presses and
  // arrows both go through here, since an arrow lights by comparing the two.
  const propertyOf = (column: SubColumn) => (setSelfOrder ? (column.name as string) : column.code)

  function onPressTableHeaderCell(column: SubColumn) {
    if (!column.features?.sortable) return
    // The next direction follows from the last order, not from the column: after DESC on one
    // column, a press on another gives ASC.
    const order = {direction: nextDirection(orders), property: propertyOf(column)}
    setOrders?.(order)
    // Sorting starts from the rows as they are shown, so a cleared direction leaves them where the
    // last sort put them.
    if (setSelfOrder) setSelfOrder(order)
    else setDataSource?.(sortRows(dataSource, order))
  }
  // Without features a cell gets no handler at all; with features but no sortable, the press ends
  // at the check above.
  const pressOf = (column: SubColumn) => column.features && (() => onPressTableHeaderCell(column))

  const title = (column: SubColumn) => (
    <>
      {isValidElement(column.name) ? (
        column.name
      ) : (
        <XText
          bold
          numberOfLines={2}
          style={[
            styles.title,
            column.features?.sortable ? styles.beforeArrows : null,
            {textAlign: textAlignOf(column)},
            titleStyle,
          ]}
        >
          {column.name}
        </XText>
      )}
      {column.features?.sortable ? (
        <SortArrows direction={orders?.property === propertyOf(column) ? orders?.direction : ''} />
      ) : null}
    </>
  )

  return (
    <View style={[styles.header, headerContainerStyle]}>
      {columns.map(column => {
        const size = {width: widthOf(column), height}
        const added = [cellStyle, column.style]
        // The upper half gets the name alone, without features, so a group shows no arrows of its
        // own; its members are pressed and sorted one by one.
        if (column.group) {
          return (
            <View key={column.number} style={[size, added]}>
              <View style={[styles.cell, styles.half, styles.groupName]}>{title({name: column.name})}</View>
              <View style={[styles.half, styles.members]}>
                {column.group.map((member, place) => (
                  <PressBox key={place} style={[styles.cell, {width: widthOf(member)}]} onPress={pressOf(member)}>
                    {title(member)}
                  </PressBox>
                ))}
              </View>
            </View>
          )
        }
        // The blank keeps the following columns from sliding under the overlay, where the locked
        // column itself is drawn.
        if (column.lock && !showStatic) return <View key={column.number} style={size} />
        if (opensSettings(column)) {
          return (
            <TableOpenSettingCell key={column.number}>
              <View style={[styles.cell, size, added]}>{title(column)}</View>
            </TableOpenSettingCell>
          )
        }
        return (
          <PressBox
            key={column.number}
            style={[styles.cell, size, {justifyContent: placeOf(column)}, added]}
            onPress={pressOf(column)}
          >
            {title(column)}
            {column.isShowShadow ? <ShadowStrip /> : null}
          </PressBox>
        )
      })}
    </View>
  )
})

function SortArrows({direction}: {direction?: string}) {
  // An empty or missing direction matches neither arrow, so both take the second colour.
  const colorOf = (meant: string) => (direction === meant ? colors.primary : colors.second)
  return (
    <View style={styles.arrows}>
      <TamoIcon name="iconUp" size={10} color={colorOf('ASC')} />
      <View style={styles.turned}>
        <TamoIcon name="iconUp" size={10} color={colorOf('DESC')} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    borderTopWidth: HAIRLINE,
    borderBottomWidth: HAIRLINE,
    borderColor: colors.lineGrey,
    backgroundColor: colors.greyBg,
  },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: HAIRLINE,
    borderColor: colors.lineGrey,
  },
  half: {height: '50%'},
  groupName: {borderBottomWidth: HAIRLINE},
  members: {flexDirection: 'row'},
  title: {flexShrink: 1, paddingHorizontal: TEXT_ROOM, fontSize: 13},
  beforeArrows: {paddingRight: 0},
  arrows: {marginLeft: 4, marginRight: 2},
  turned: {transform: [{rotate: '180deg'}]},
})
