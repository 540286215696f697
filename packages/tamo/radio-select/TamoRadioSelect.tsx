/*
 * A field that opens a sheet of items and reports the picked values together with their items. The
 * items come page by page from `request` through `useItemPages`, or all at once from `dataSource`,
 * and both are filtered here by the keyword. With several choices, presses change only the held
 * values until the confirm bar reports them; a single choice is reported at once and closes the
 * sheet. The trigger names what the owner has given, not what is merely ticked.
 */
import {toggled} from '@tamo/core/choices'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {normalize} from '@tamo/theme/foundation'
import type {RecyclingListProps} from '@tamo/theme/recycling-list'
import {type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useFollow} from '../held'
import {TamoIconfont} from '../iconfont'
import {PagedRows} from '../paged-rows'
import {
  CheckRow,
  ConfirmBar,
  SelectSheet,
  SelectTrigger,
  type SheetConfig,
  useFieldState,
  useHeldValues,
} from '../select-sheet'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import {type ItemSource, useItemPages} from './useItemPages'

/**
 * Opens or closes the sheet from outside. Closing it this way reports nothing.
 */
export type TamoRadioSelectHandle = {setVisible(visible: boolean): void}

/**
 * The literal `multiple` decides the second argument of `onChange`: a list of items, or the one
 * item.
 */
type Reporting<Item, Value> =
  /** A value whose item has never been loaded gets an empty entry. */
  | {multiple?: true; onChange?(values: Value[], items: (Item | undefined)[]): void}
  | {multiple: false; onChange?: (values: Value[], item: Item) => void}

type TamoRadioSelectProps<Item, Value, Params> = SheetConfig &
  ItemSource<Item, Params> &
  Reporting<Item, Value> & {
    /** Given by a form's item. */
    id?: string
    value?: readonly Value[] | null
    /** The items, where there is no `request`. */
    dataSource?: Item[] | null
    fieldName?: {label: string; value: string}
    /**
     * Matters only with `multiple`, since the bar that holds the box is drawn only then.
     */
    hasAllCheck?: boolean
    placeholder?: string
    searchProps?: ComponentProps<typeof SelectSheet>['searchProps']
    /**
     * Spread last over the props of the list, so an entry here replaces the one set below.
     */
    flatListProps?: Partial<RecyclingListProps<Item>>
    children?: ReactNode
    ref?: Ref<TamoRadioSelectHandle>
  }

/** A select field for long lists, which are searched and come page by page. */
export function TamoRadioSelect<Item extends object, Value = string | number, Params = unknown>(
  props: TamoRadioSelectProps<Item, Value, Params>,
) {
  const {
    multiple = true,
    fieldName = {label: 'label', value: 'id'},
    hasAllCheck = true,
    placeholder = '点击选择',
    searchPlaceholder = '请输入搜索内容',
    searchProps,
    popupConfig,
    popupHeaderConfig,
  } = props
  const {Theme} = useLocale({})
  const [visible, setVisible] = useState(false)
  // A state setter keeps its identity, so the handle never has to be rebuilt.
  useImperativeHandle(props.ref, () => ({setVisible}), [])
  const {given, held, latest, ticked, setHeld} = useHeldValues(props.value)
  const {pages, keyword, search, refreshing, refresh} = useItemPages(props)

  const labelIn = (item: Item) => textIn((item as Record<string, unknown>)[fieldName.label])
  const valueIn = (item: Item) => (item as Record<string, Value>)[fieldName.value]
  // 0, false and an empty text are values too. An item with null or undefined is shown but can't
  // be picked.
  const hasValue = (item: Item) => valueIn(item) !== undefined && valueIn(item) !== null
  // Where two items share a value, the later one wins.
  const byValue = (list: Item[]) => new Map(list.filter(hasValue).map(item => [valueIn(item), item]))

  // What was picked in one search is still known in the next.
  const [everLoaded, setEverLoaded] = useFieldState('items', props.id, new Map<Value, Item>())
  // The new rows come last, so a reloaded item replaces the copy known before.
  useFollow(pages.rows, () => setEverLoaded(byValue([...everLoaded.values(), ...pages.rows])))
  const items = props.request ? pages.rows : recordsIn(props.dataSource)
  // From a `dataSource` this takes the whole list, not just what the search shows, so a pick
  // hidden by the keyword still finds its item.
  const known = props.request ? everLoaded : byValue(items)

  const word = keyword.toLowerCase()
  // Rows of a `request` pass through here too: one whose label lacks the keyword is not shown,
  // even if the reply contained it.
  const shown = word ? items.filter(item => labelIn(item).toLowerCase().includes(word)) : items
  // Going through the map drops repeated values and items without one, so "全选" can't hold either.
  const shownValues = [...byValue(shown).keys()]
  const confirmed = new Set(given)

  function press(item: Item) {
    if (!hasValue(item)) return
    // Tested on `props`, not on the `multiple` taken out of it, because only that narrows the type
    // of `props.onChange` below.
    if (props.multiple !== false) return setHeld(values => toggled(values, valueIn(item)))
    setHeld([valueIn(item)])
    props.onChange?.([valueIn(item)], item)
    setVisible(false)
  }

  function confirm() {
    const values = latest.current
    // Keeps the order of `values`, so that `chosen[i]` belongs to `values[i]`.
    const chosen = values.map(value => known.get(value))
    if (props.multiple !== false) props.onChange?.(values, chosen)
    setVisible(false)
  }

  function renderRow({item}: {item: Item}) {
    const checked = ticked.has(valueIn(item))
    // Colour and glyph mark a single choice; with several, showing the tick is left to `CheckRow`.
    const marked = checked && !multiple
    return (
      <CheckRow
        multiple={multiple}
        name={labelIn(item)}
        checked={checked}
        onPress={() => press(item)}
        style={styles.row}
      >
        <TamoText font_size_5 style={[styles.label, marked && {color: Theme.primary6}]}>
          {labelIn(item)}
        </TamoText>
        {marked && <TamoIconfont name="xuanzhong" size={normalize(20)} color={Theme.primary6} />}
      </CheckRow>
    )
  }

  // `every` is true of an empty list, so without the length check the box would be ticked when a
  // search finds nothing.
  const isAll = (ticks: ReadonlySet<Value>) => shownValues.length > 0 && shownValues.every(value => ticks.has(value))
  const all = {
    value: isAll(ticked),
    disabled: !shownValues.length,
    // Replaces the whole choice, including picks that the search hides. With 2, 3 and 4 held and 0
    // and 1 shown, the first press leaves 0 and 1, the second nothing.
    onChange: () => setHeld(values => (isAll(new Set(values)) ? [] : shownValues)),
  }
  // Says that the list has ended only when nothing is loading, no page is left and none has
  // failed. Otherwise, unless it is loading, there is no footer.
  const endText = pages.loading ? '加载中...' : pages.more || pages.failed ? '' : '没有更多了'

  return (
    <>
      <SelectTrigger
        names={[...known.values()].filter(item => confirmed.has(valueIn(item))).map(labelIn)}
        placeholder={placeholder}
        color={given.length ? undefined : Theme.text4}
        onPress={() => setVisible(true)}
      >
        {props.children}
      </SelectTrigger>
      <SelectSheet
        {...{visible, keyword, searchPlaceholder, searchProps, popupConfig, popupHeaderConfig}}
        onSearch={search}
        onClose={() => setVisible(false)}
      >
        <View style={styles.list}>
          <PagedRows
            // Another search begins at its top.
            key={keyword}
            pages={pages}
            data={shown}
            renderItem={renderRow}
            keyExtractor={item => textIn(valueIn(item))}
            stateless
            contentContainerStyle={styles.rows}
            waiting={null}
            onEndReachedThreshold={0.3}
            refreshing={refreshing}
            onRefresh={refresh}
            ListFooterComponent={endText ? <TamoText style={styles.end}>{endText}</TamoText> : null}
            {...props.flatListProps}
          />
        </View>
        {multiple ? <ConfirmBar all={hasAllCheck ? all : undefined} count={held.length} onConfirm={confirm} /> : null}
      </SelectSheet>
    </>
  )
}

const styles = StyleSheet.create({
  list: {maxHeight: normalize(516), flexGrow: 1, flexShrink: 1},
  // On the list itself, this would push "确定" under the keyboard.
  rows: {minHeight: normalize(250)},
  row: {
    justifyContent: 'space-between',
    padding: normalize(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#DCDFEA',
  },
  label: {flexShrink: 1},
  end: {padding: 16, textAlign: 'center', color: '#86909C'},
})
