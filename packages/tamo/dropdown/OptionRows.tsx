/*
 * Draws the options of a dropdown as a scrolling list, with checkboxes for a multiple choice and
 * radio rows for a single one. It keeps no choice of its own: `marked` says what is chosen, and
 * each press hands the value to `onPick`, whose owner decides what becomes of it. The header tells
 * the state of the load, and why there are no rows.
 */
import {normalize} from '@tamo/theme/foundation'
import {FlatList, Pressable, StyleSheet} from 'react-native'
import {TamoCheckbox} from '../checkbox'
import {TamoIconfont} from '../iconfont'
import {type OptionsLoad, OptionsState} from '../options'
import {TamoText} from '../text'
import {useLocale} from '../theme'

type Row<Value> = {label?: string | number; value: Value}

type OptionRowsProps<Value> = {
  rows: Row<Value>[]
  marked: Value[]
  multiple: boolean
  /** Of all the options; `rows` are those that the search has left. */
  load: OptionsLoad
  onPick: (value: Value) => void
}

export function OptionRows<Value>({rows, marked, multiple, load, onPick}: OptionRowsProps<Value>) {
  const {Theme} = useLocale({})
  // If options were loaded but no row is left, the search has hidden them; otherwise there are
  // none to choose from.
  const emptyText = load.options.length ? '没有匹配的选项' : '暂无选项'

  function renderRow({item: {label, value}}: {item: Row<Value>}) {
    // Compared by identity, so an object counts as chosen only if `marked` holds that very object.
    const chosen = marked.includes(value)
    const pick = () => onPick(value)
    // The whole row can be pressed, but is kept out of the tab order and away from screen readers,
    // which leaves the checkbox as the one control they meet.
    return multiple ? (
      <Pressable accessible={false} tabIndex={-1} onPress={pick} style={styles.row}>
        <TamoCheckbox
          type="square"
          size={normalize(16)}
          gap={normalize(8)}
          activeColor={Theme.primary6}
          label={label}
          value={chosen}
          onChange={pick}
          style={styles.shrinking}
          iconStyle={styles.square}
          labelTextStyle={styles.label}
        />
      </Pressable>
    ) : (
      <Pressable role="radio" aria-checked={chosen} onPress={pick} style={styles.row}>
        <TamoText style={[styles.label, styles.shrinking, chosen && {color: Theme.primary6}]}>{label}</TamoText>
        {chosen && <TamoIconfont aria-hidden name="xuanzhong" size={14} color={Theme.primary6} />}
      </Pressable>
    )
  }

  // Taps are let through to the rows while the keyboard is up; by default the first would merely
  // close it. Keys are row numbers, as a value may be of any type.
  return (
    <FlatList
      data={rows}
      renderItem={renderRow}
      keyExtractor={(_, index) => `${index}`}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      ListHeaderComponent={<OptionsState {...load} emptyText={rows.length ? undefined : emptyText} />}
    />
  )
}

const styles = StyleSheet.create({
  list: {flexGrow: 0, maxHeight: normalize(300)},
  content: {paddingVertical: normalize(4)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: normalize(8),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(12),
  },
  shrinking: {flexShrink: 1},
  square: {borderRadius: 0},
  label: {fontSize: normalize(14)},
})
