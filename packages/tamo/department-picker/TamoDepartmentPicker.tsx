/*
 * Shows the chosen departments in a field and opens a sheet to choose others. The loaded answer
 * comes as a tree, `top`, for browsing, and as a list, `flat`, for searching and for "全选".
 * `currentId` and `keyword` decide which rows are listed, and neither touches the ticks, so a
 * choice can span several levels and searches. Ticks gather in `held` until the bar confirms them;
 * a single choice skips this and confirms at once. Both ways end in `confirm`, which hands ids and
 * records to `onOk`.
 */
import {toggled} from '@tamo/core/choices'
import {keyOf} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'
import type {Given} from '@tamo/theme/entries'
import {swallowSecondTap} from '@tamo/theme/floating'
import {normalize} from '@tamo/theme/foundation'
import {RecyclingList, type RecyclingListProps} from '@tamo/theme/recycling-list'
import {type ReactNode, useMemo, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useFollow} from '../held'
import {OptionsState} from '../options'
import {PageBody} from '../page-body'
import {ConfirmBar, SelectSheet, SelectTrigger, type SheetConfig, useFieldState, useHeldValues} from '../select-sheet'
import {DepartmentRow} from './DepartmentRow'
import {PathBar, topEntry} from './PathBar'
import {type DepartmentRecord, nameOf, wayTo} from './records'
import {type DepartmentRequest, nothing, useDepartments} from './useDepartments'

type TamoDepartmentPickerProps<Params, Department> = SheetConfig & {
  /** Given by a form's item, whose `trigger` has to be "onOk"; it then gives that, too. */
  id?: string
  value?: readonly number[] | null
  multiple?: boolean
  /** Answers with all departments at once. */
  request?: DepartmentRequest<Params, Department>
  params?: Params
  onOk?: (ids: number[], records: (Department & DepartmentRecord)[]) => void
  /** Dismissed without a choice. */
  onClose?: () => void
  /** While given, it alone decides whether the popup shows: its owner closes it in `onOk` and `onClose`. */
  modalVisible?: boolean
  /**
   * Called with true only, when the field is pressed.
   */
  setModalVisible?: (visible: boolean) => void
  /**
   * Counts only with `multiple`, as the bar that holds the box is missing otherwise.
   */
  hasAllCheck?: boolean
  /** Departments of this level can't be pressed; "全选" takes them all the same. */
  disabledLevel?: number | string
  disabled?: boolean
  placeholder?: string
  /** A whole row, with its presses. */
  renderItem?: (record: Department & DepartmentRecord, index: number) => ReactNode
  /**
   * Spread last, so these win over the list's own props, `data` and `renderItem` included.
   */
  flatListProps?: Partial<RecyclingListProps<DepartmentRecord>>
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A select field for departments, which are browsed level by level or found by name. */
export function TamoDepartmentPicker<
  Params extends object,
  Department extends Given<DepartmentRecord> = DepartmentRecord,
>({
  id: fieldId,
  value,
  multiple = true,
  request,
  params,
  onOk,
  onClose,
  modalVisible,
  setModalVisible,
  hasAllCheck = true,
  disabledLevel,
  disabled = false,
  placeholder = '点击选择',
  searchPlaceholder = '搜索内容',
  renderItem,
  flatListProps,
  popupConfig,
  popupHeaderConfig,
  containerStyle,
  children,
}: TamoDepartmentPickerProps<Params, Department>) {
  const [open, setOpen] = useState(false)
  // `open` is kept up to date even while `modalVisible` is given, but has no say then.
  const visible = modalVisible ?? open
  const {given, held, latest, ticked, setHeld} = useHeldValues(value)
  const [keyword, setKeyword] = useState('')
  const [currentId, setCurrentId] = useState(topEntry.id)
  const [pulled, setPulled] = useState(false)
  const load = useDepartments(request as DepartmentRequest<Params> | undefined, params as Params, visible)
  const {flat, top} = load.data ?? nothing
  const [known, setKnown] = useFieldState('departments', fieldId, flat)
  useFollow(flat, () => setKnown(flat))

  const toTop = () => setCurrentId(topEntry.id)
  function goTo(id: number) {
    // Other rows come to lie under the finger.
    swallowSecondTap()
    setCurrentId(id)
  }
  // Goes back to the top on opening, not on closing.
  useFollow(visible, () => visible && toTop())

  // An empty way leaves `current` undefined, which makes `rows` the top level and hides the path.
  const way = useMemo(() => (Number(currentId) === topEntry.id ? [] : wayTo(top, currentId)), [top, currentId])
  const current = way.at(-1)
  // Null means that nobody searches, an empty list that nothing matches. The difference matters
  // below: `??` passes over null to the current level, but keeps the empty list. The search covers
  // all levels, and the name alone, not the path.
  const hits = useMemo(
    () => (keyword ? flat.filter(({name}) => textIn(name).includes(keyword)) : null),
    [flat, keyword],
  )
  const rows = hits ?? current?.children ?? top

  // Records come in the order of `known`, and ids without a department drop out: for ids [7, 3, 9]
  // with only 3 and 7 known, the records are 3 and 7. `onOk` can therefore get fewer records than
  // ids, and must not pair them by place.
  function recordsOf(ids: number[]) {
    const wanted = new Set(ids)
    return known.filter(({id}) => wanted.has(id))
  }

  function show() {
    setModalVisible?.(true)
    setOpen(true)
  }

  function dismiss() {
    onClose?.()
    setOpen(false)
  }

  // `onClose` is not called here, since it stands for leaving without a choice.
  function confirm(ids: number[], records: DepartmentRecord[]) {
    swallowSecondTap()
    onOk?.(ids, records as (Department & DepartmentRecord)[])
    setOpen(false)
  }

  async function refresh() {
    // `pulled` keeps a second pull from asking again while the first still runs.
    if (pulled || !request) return
    // The department that was open may be absent from the new answer, so browsing starts over.
    toTop()
    setPulled(true)
    await load.again()
    setPulled(false)
  }

  // A `renderItem` row gets no ticking, disabling or descending from here. For the usual row,
  // `disabledLevel` may be 2 or "2", as both sides are compared as numbers; undefined or 0
  // disables nothing. A single choice passes on its own item and needs no lookup in `known`.
  const renderRow = ({item, index}: {item: DepartmentRecord; index: number}) =>
    renderItem ? (
      renderItem(item as Department & DepartmentRecord, index)
    ) : (
      <DepartmentRow
        record={item}
        hit={Boolean(hits)}
        multiple={multiple}
        checked={ticked.has(item.id)}
        disabled={Boolean(disabledLevel) && Number(item.level) === Number(disabledLevel)}
        onPress={() => (multiple ? setHeld(ids => toggled(ids, item.id)) : confirm([item.id], [item]))}
        onDescend={() => goTo(item.id)}
      />
    )

  // Only the counts are compared, which relies on ids that are distinct and all in `flat`. Without
  // the check for length, 0 of 0 would count as everything before anything has loaded.
  const isAll = (ids: number[]) => flat.length > 0 && ids.length === flat.length
  const all = {
    value: isAll(held),
    disabled: disabled || !flat.length,
    // Works on the whole of `flat`, whatever level or search is on show; a second press clears all
    // ticks.
    onChange: () => setHeld(ids => (isAll(ids) ? [] : flat.map(({id}) => id))),
  }

  // The path gives way to hits, which carry their own. The bar counts `held` as drawn, but
  // confirming reads `latest` at the moment of the press. "没有匹配的部门" needs loaded departments to
  // search in; with none, the text is "暂无部门" even during a search.
  return (
    <>
      <SelectTrigger names={recordsOf(given).map(nameOf)} placeholder={placeholder} disabled={disabled} onPress={show}>
        {children}
      </SelectTrigger>
      <SelectSheet
        {...{visible, keyword, searchPlaceholder, popupConfig, popupHeaderConfig, containerStyle}}
        onSearch={setKeyword}
        onClose={dismiss}
      >
        <View style={styles.levels}>
          {current && !hits ? <PathBar way={way} onGoTo={goTo} /> : null}
          <PageBody load={load}>
            {() => (
              <RecyclingList
                // Another level or search begins at its top.
                key={hits ? `found ${keyword}` : current?.id}
                data={rows}
                renderItem={renderRow}
                keyExtractor={({id}) => keyOf(id)}
                stateless={!renderItem}
                refreshing={pulled}
                onRefresh={refresh}
                ListEmptyComponent={
                  <OptionsState
                    options={rows}
                    loading={false}
                    emptyText={hits && flat.length ? '没有匹配的部门' : '暂无部门'}
                  />
                }
                {...flatListProps}
              />
            )}
          </PageBody>
        </View>
        {multiple ? (
          <ConfirmBar
            all={hasAllCheck ? all : undefined}
            count={held.length}
            onConfirm={() => confirm(latest.current, recordsOf(latest.current))}
          />
        ) : null}
      </SelectSheet>
    </>
  )
}

// One height for all levels, so that "下级" and the path stay under the finger.
const styles = StyleSheet.create({levels: {height: normalize(480), flexGrow: 1, flexShrink: 1}})
