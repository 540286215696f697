/*
 * Wraps a header cell so that a press opens a sheet for showing, hiding and moving columns.
 * Opening takes the columns that are not locked as a draft, and the sheet's rows are drawn from
 * it; a switch or arrow hands back a whole list that replaces the draft. Saving passes it to
 * TableContext, while cancelling or pressing the backdrop drops it.
 */
import {IconSortArrow} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {isValidElement, type ReactNode, use, useState} from 'react'
import {Pressable, ScrollView, StyleSheet, Switch, View} from 'react-native'
import {SheetHeader} from '../../blocks/SheetHeader'
import {BottomUp} from '../BottomUp'
import {ButtonGroup} from '../ButtonGroup'
import {XText} from '../XText'
import {HAIRLINE} from './layout'
import {opensSettings, swapped, switched, unlocked} from './settings'
import {TableContext} from './TableContext'
import type {SmartTableColumn} from './types'

/** Opens the sheet in which columns are hidden and moved. The table hears of it only when it is saved. */
export function TableOpenSettingCell({children}: {children: ReactNode}) {
  // The sheet starts from columns, the arrangement in force. The reset button goes back to
  // originColumns, but in the draft alone, so a reset too has to be saved.
  const {columns, originColumns = [], setColumns} = use(TableContext)
  // There while the sheet is open.
  const [working, setWorking] = useState<SmartTableColumn[]>()
  const close = () => setWorking(undefined)

  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setWorking(unlocked(columns))}>
        {children}
      </Pressable>
      {working ? (
        <BottomUp isVisible bottomHeight={500} boxStyle={styles.sheet} onBackdropPress={close}>
          <View style={styles.bar}>
            <SheetHeader title="设置" titleStyle={cs.fz16} onCancel={close} />
          </View>
          <View style={[styles.row, styles.heads]}>
            <XText style={[styles.head, styles.name]}>字段名称</XText>
            <XText style={[styles.head, styles.shown]}>是否显示</XText>
            <XText style={[styles.head, styles.move]}>前移</XText>
            <XText style={[styles.head, styles.move]}>后移</XText>
          </View>
          <ScrollView style={styles.rows} showsVerticalScrollIndicator={false}>
            {working.map((column, place) =>
              opensSettings(column) ? null : (
                <SettingRow key={place} columns={working} place={place} onChange={setWorking} />
              ),
            )}
          </ScrollView>
          <View style={styles.buttons}>
            <ButtonGroup
              okText="保存"
              resetTitleStyle={[cs.fz14, styles.reset]}
              okTitleStyle={cs.fz14}
              onReset={() => setWorking(unlocked(originColumns))}
              onOk={() => {
                // The draft lacks the locked columns, so they are put back in front; otherwise
                // saving would remove them from the table. 数量, 列 (locked), 金额 is saved as 列, 数量,
                // 金额.
                setColumns?.([...columns.filter(column => column.lock), ...working])
                close()
              }}
            />
          </View>
        </BottomUp>
      ) : null}
    </>
  )
}

/**
 * place counts in the whole draft, where a column that opens the settings may stand without a row
 * of its own.
 */
type SettingRowProps = {columns: SmartTableColumn[]; place: number; onChange(columns: SmartTableColumn[]): void}

function SettingRow({columns, place, onChange}: SettingRowProps) {
  const column = columns[place]
  const {name, hide} = column
  // A name that is an element gives no text to read out, so the code is used. Arrows put their
  // label before it, as in 前移数量.
  const spoken = typeof name === 'string' ? name : (column.code ?? '')

  // Past either end columns[to] is undefined, which disables the arrow and changes its colour: in
  // the first row 前移 looks at place -1.
  const arrow = (label: string, to: number) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}${spoken}`}
      disabled={!columns[to]}
      style={[styles.move, to > place && styles.turned]}
      onPress={() => onChange(swapped(columns, place, to))}
    >
      <IconSortArrow size={16} color={columns[to] ? colors.font333 : colors.second} />
    </Pressable>
  )

  // An undefined hide counts as shown. The Switch inside merely displays the state; it is hidden
  // from screen readers, which would otherwise find two switches in a row.
  return (
    <View style={[styles.row, place % 2 === 1 && styles.striped]}>
      <View style={styles.name}>
        {isValidElement(name) ? (
          name
        ) : (
          <XText numberOfLines={1} style={styles.line}>
            {name}
          </XText>
        )}
      </View>
      {/* The switch is too small for a finger: its whole cell takes the press. */}
      <Pressable
        role="switch"
        aria-checked={!hide}
        aria-label={spoken}
        style={styles.shown}
        onPress={() => onChange(switched(columns, column))}
      >
        <View aria-hidden pointerEvents="none" style={styles.switch}>
          <Switch value={!hide} trackColor={{false: colors.bgf4, true: colors.success}} thumbColor="#FFF" />
        </View>
      </Pressable>
      {arrow('前移', place - 1)}
      {arrow('后移', place + 1)}
    </View>
  )
}

/**
 * Shared by the headings, whose text needs textAlign, and by the cells, which need the flex
 * alignment.
 */
const centred = {alignItems: 'center', justifyContent: 'center', textAlign: 'center'} as const

/**
 * Headings and rows take the same flex shares, 4, 4, 1.5 and 1.5 of 11, or the sheet's columns
 * would not line up.
 */
const styles = StyleSheet.create({
  sheet: {bottom: 0, paddingHorizontal: 0},
  bar: {paddingHorizontal: 14},
  row: {flexDirection: 'row', paddingHorizontal: 14, borderBottomWidth: HAIRLINE, borderColor: colors.lineGrey},
  striped: {backgroundColor: colors.greyBg},
  heads: {borderTopWidth: HAIRLINE, backgroundColor: colors.greyBg},
  head: {fontSize: 14, fontWeight: '500', lineHeight: 40},
  rows: {height: 325, flexGrow: 0},
  line: {lineHeight: 40},
  name: {flex: 4, minHeight: 40, justifyContent: 'center'},
  shown: {flex: 4, ...centred},
  move: {flex: 1.5, ...centred},
  switch: {transform: [{scale: 0.6}]},
  turned: {transform: [{rotate: '180deg'}]},
  buttons: {marginTop: 'auto', paddingTop: 12, paddingHorizontal: 14},
  reset: {color: colors.font333},
})
