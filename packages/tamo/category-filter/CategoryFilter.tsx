/*
 * Lets a tree of categories be searched, opened column by column and ticked, and reports the
 * ticks. `data` and the search text give `shown`, which with the opened groups gives the columns;
 * a single tick and the reported nodes are worked out on the whole `data`. Presses on boxes go
 * through `change`, which stores the ticks and tells `onCheck`, while the handlers and the ref's
 * methods read `latest` rather than the ticks of the render that made them.
 */
import {groupTicksAfter, pathTo, type TreeValue} from '@tamo/core/trees'
import {TOKEN} from '@tamo/theme/foundation'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {type ReactNode, type Ref, useImperativeHandle, useMemo, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useFollow, useHeld, useSteps} from '../held'
import {OptionsState} from '../options'
import {TamoSearch} from '../search'
import {BottomBar} from './BottomBar'
import {CategoryItem} from './CategoryItem'
import {
  type CategoryNode,
  type CheckedCategory,
  checkTree,
  columnsOf,
  type FilterOption,
  fields,
  filterTreeData,
  findParentIds,
  flattenTree,
  type GivenNode,
  getAllNodeIds,
  getChildKeys,
  getSiblingKeys,
  getTreeDataItem,
  hasChildren,
  removeRedundantIds,
} from './categories'
import {useOpenings} from './useOpenings'

export type CategoryFilterHandle = {
  getCheckTree(): CheckedCategory[]
  getParentKeys(id: TreeValue): TreeValue[]
  getSiblingKeys(id: TreeValue): TreeValue[]
  getChildKeys(id: TreeValue): TreeValue[]
  /** What the confirm button would report. */
  getCheckKeys(): TreeValue[]
  getTreeDataItem(id: TreeValue): CategoryNode | undefined
  onAllCheck(checked?: boolean): void
}

type Report<Node extends GivenNode> = (ids: Node['id'][], nodes: (Node & CategoryNode)[]) => void

type CategoryFilterProps<Node extends GivenNode> = {
  data?: readonly (Node | GivenNode)[] | null
  /** Each new list replaces the ticks. */
  checkedIds?: TreeValue[] | null
  defaultCheckedIds?: TreeValue[] | null
  defaultExpandedIds?: TreeValue[] | null
  defaultExpandAll?: boolean
  /** True ties groups to their children. False: only children follow, and a whole group is reported without them. */
  checkStrictly?: boolean
  showSearch?: boolean
  placeholder?: string
  defaultSearchValue?: string | null
  filterOption?: FilterOption<Node & CategoryNode>
  confirmText?: string
  style?: StyleProp<ViewStyle>
  /** After every change of the ticks. */
  onCheck?: Report<Node>
  /** On confirming, before `onConfirm`. */
  onChange?: (ids: Node['id'][]) => void
  onConfirm?: Report<Node>
  ref?: Ref<CategoryFilterHandle>
}

/**
 * One shared array: a new `[]` at each render would make the memos that depend on `data` run every
 * time.
 */
const none: CategoryNode[] = []

/** Fills its parent with up to three levels of categories, side by side. */
export function CategoryFilter<Node extends GivenNode>(props: CategoryFilterProps<Node>): ReactNode
export function CategoryFilter({
  data: given,
  checkedIds,
  defaultCheckedIds,
  checkStrictly = true,
  showSearch = true,
  placeholder = '请输入关键字搜索',
  defaultSearchValue,
  filterOption,
  confirmText = '确定',
  style,
  onCheck,
  onChange,
  onConfirm,
  ref,
  ...start
}: CategoryFilterProps<CategoryNode>) {
  const data = (given ?? none) as readonly CategoryNode[]
  const [ticks, setTicks] = useHeld(checkedIds ?? defaultCheckedIds ?? [])
  // The owner's list goes in without a call of `onCheck`. An empty list clears the ticks; null or
  // undefined leaves them as they are.
  useFollow(checkedIds, () => checkedIds && setTicks(checkedIds))
  const ticked = useMemo(() => new Set(ticks), [ticks])

  const [search, setSearch] = useState(defaultSearchValue ?? '')
  const shown = useMemo(() => filterTreeData(data, search, filterOption), [data, search, filterOption])
  const shownIds = useMemo(() => getAllNodeIds(shown), [shown])
  // Identity tells whether a search is in force: `shown === data` means none, here and for the
  // empty text. A copy with equal content would count as a search.
  const {opened, open, openWhole, isExpanded} = useOpenings(data, shown === data ? undefined : shown, start)
  const columns = useMemo(() => columnsOf(shown, opened), [shown, opened])

  // Nodes come in the order of the flattened tree, not of `ids`, and an id that `data` lacks gives
  // none: `[9, 2]` without a 9 in the tree yields the node 2 alone. The two lists can't be paired
  // by index.
  function nodesOf(ids: TreeValue[]) {
    const listed = new Set(ids)
    return flattenTree(data).filter(({id}) => listed.has(id))
  }

  const [latest, change] = useSteps(ticks, ids => {
    setTicks(ids)
    onCheck?.([...ids], nodesOf(ids))
  })

  // The row's own `checked` isn't taken, since it is as old as the row's render; `latest` decides
  // whether this press ticks or unticks.
  function tick(id: TreeValue) {
    const checked = !latest.current.includes(id)
    // In the whole tree: a search hides what lies in its hits.
    const path = pathTo(data, id, fields)
    const node = path.at(-1)
    if (checked && node && hasChildren(node)) openWhole(node)
    change(groupTicksAfter(latest.current, path, checked, {fields, reach: checkStrictly ? 'completing' : 'down'}))
  }

  // Replaces the whole list rather than adding to it: with a search on, ticking leaves exactly the
  // shown ids, and unticking empties the list.
  const tickAll = (checked = true) => change(checked ? shownIds : [])
  // `every` is true for an empty list, so the length is asked first; otherwise the box would be
  // ticked when nothing is shown.
  const isAll = (ids: ReadonlySet<TreeValue>) => shownIds.length > 0 && shownIds.every(id => ids.has(id))
  // With `checkStrictly` false the held ticks may name a group and its children both; the
  // confirmed list goes without the redundant ones, while `onCheck` gets them all.
  const result = () => (checkStrictly ? [...latest.current] : removeRedundantIds(data, latest.current))

  // Both handlers get one result. `onChange` gets a copy, so that changing it can't alter what
  // `onConfirm` receives.
  function confirm() {
    const ids = result()
    onChange?.([...ids])
    onConfirm?.(ids, nodesOf(ids))
  }

  // There is no dependency list, so the handle is made anew at each render and its methods see the
  // current `data` and `checkStrictly`.
  useImperativeHandle(ref, () => ({
    getCheckTree: () => checkTree(data, new Set(latest.current)),
    getParentKeys: id => findParentIds(data, id),
    getSiblingKeys: id => getSiblingKeys(data, id),
    getChildKeys: id => getChildKeys(data, id),
    getCheckKeys: result,
    getTreeDataItem: id => getTreeDataItem(data, id),
    onAllCheck: tickAll,
  }))

  const renderRow = ({item}: {item: CategoryNode}) => (
    <CategoryItem
      item={item}
      checked={ticked.has(item.id)}
      expanded={isExpanded(item.id)}
      highlightText={search}
      onCheck={tick}
      onExpand={open}
    />
  )
  const empty = <OptionsState options={[]} loading={false} emptyText={shown === data ? '暂无分类' : '没有匹配的分类'} />

  return (
    <View style={[styles.box, style]}>
      {showSearch && (
        <TamoSearch
          placeholder={placeholder}
          searchbarStyle={styles.search}
          inputConfig={{value: search}}
          onChange={setSearch}
        />
      )}
      <View style={styles.columns}>
        {columns.map(({parent, nodes}, index) => (
          // Other rows start at the top.
          <View key={JSON.stringify([index, parent, search])} style={styles.column}>
            <RecyclingList
              data={nodes}
              stateless
              nestedScrollEnabled
              keyExtractor={({id}) => JSON.stringify(id)}
              renderItem={renderRow}
              ListEmptyComponent={empty}
              style={index < columns.length - 1 ? styles.divided : undefined}
            />
          </View>
        ))}
      </View>
      <BottomBar
        all={isAll(ticked)}
        onAll={() => tickAll(!isAll(new Set(latest.current)))}
        confirmText={confirmText}
        onConfirm={confirm}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // With `flex: 1` they would be 0 high on a phone wherever the parent has no height.
  box: {flexGrow: 1, flexShrink: 1, backgroundColor: '#FFFFFF'},
  // The theme's own fill is made for the page header, and can't be seen on white.
  search: {backgroundColor: TOKEN.grey_05},
  columns: {flexGrow: 1, flexShrink: 1, flexDirection: 'row'},
  column: {flex: 1},
  divided: {borderRightWidth: 1, borderRightColor: '#EEEEEE'},
})
