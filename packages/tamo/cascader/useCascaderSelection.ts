import {allNodes, asGroups, asLeaves, getAllNodeValues, leavesAmong, markAmong, type TreeValue} from '@tamo/core/trees'
import {useEffect, useMemo, useRef, useState} from 'react'
import {Keyboard} from 'react-native'
import {useFollow, useSteps} from '../held'
import {type CascaderLoadData, type CascaderOption, opens} from './options'

type Labelled = {label?: string | number; value: TreeValue}
type Entry = TreeValue | Labelled

/** One entry, or with `multiple` a list of them. */
export type CascaderValue = Entry | Entry[] | null | undefined

export type CascaderSelectionProps<Value extends CascaderValue = CascaderValue> = {
  /** Replaces the pending selection whenever its content changes. */
  value?: Value | null
  defaultValue?: Value
  multiple?: boolean
  /** Each node is selected alone; otherwise a group stands for its leaves. */
  checkStrictly?: boolean
  /** False: no node that opens is selected for itself. */
  allowParentSelection?: boolean
  /** A whole group is reported in the place of its leaves. */
  returnParentWhenAllChildrenSelected?: boolean
  maxCount?: number
  /** Reports `{label, value}` in the place of each value. */
  labelInValue?: boolean
  /** Comes with "确定" alone. */
  onChange?: (value: Value) => void
}

type Shown = {optionsState: CascaderOption[]; currentOptions: CascaderOption[]; loadData?: CascaderLoadData}

export type Selection = ReturnType<typeof useCascaderSelection>

const entriesOf = (given: CascaderValue) =>
  [given]
    .flat()
    .map(entry => (entry && typeof entry === 'object' ? entry : {value: entry}))
    .filter((entry): entry is Labelled => (entry.value ?? '') !== '')

/** What is selected until "确定" reports it. */
export function useCascaderSelection<Value extends CascaderValue>({
  value,
  defaultValue,
  multiple = false,
  checkStrictly = false,
  allowParentSelection = true,
  returnParentWhenAllChildrenSelected = false,
  maxCount,
  labelInValue,
  onChange,
  optionsState,
  currentOptions,
  loadData,
}: CascaderSelectionProps<Value> & Shown) {
  const cascading = multiple && !checkStrictly
  const limit = Math.min(typeof maxCount === 'number' && maxCount >= 0 ? maxCount : Infinity, multiple ? Infinity : 1)

  const given = entriesOf(value === undefined ? defaultValue : value)
  const givenValues = [...new Set(given.map(entry => entry.value))]
  const [held, setHeld] = useState(givenValues)
  useFollow(value === undefined || JSON.stringify(givenValues), () => setHeld(givenValues))
  const [latest, setInnerValue] = useSteps(held, setHeld)

  // Cut here too: a held group may turn out to have more leaves than are allowed.
  function selectionOf(values: TreeValue[]) {
    const all = cascading ? asLeaves(optionsState, values) : values
    const allowed = all.slice(0, limit)
    return {innerValue: all.length > limit ? allowed : values, ticked: new Set(allowed)}
  }
  const {innerValue, ticked} = useMemo(() => selectionOf(held), [cascading, optionsState, held, limit])
  const latestTicks = () => (latest.current === held ? ticked : selectionOf(latest.current).ticked)

  /** The values that a tick on these nodes holds. */
  const valuesFor = (nodes: CascaderOption[]) =>
    (cascading ? leavesAmong(nodes) : nodes)
      .filter(node => allowParentSelection || !opens(node, loadData))
      .map(node => node.value)
  const markOf = (nodes: CascaderOption[], ticks = ticked) => ticks.size > 0 && markAmong(valuesFor(nodes), ticks)
  const isSelected = (node: CascaderOption) => markOf([node]) === true

  const add = (values: TreeValue[]) =>
    setInnerValue([...new Set([...(multiple ? latestTicks() : []), ...values])].slice(0, limit))
  function remove(values: TreeValue[]) {
    const leaving = new Set(values)
    setInnerValue([...latestTicks()].filter(value => !leaving.has(value)))
  }

  /** Tells whether the press was taken. `keeps`: a node that is selected stays so. */
  function handleCheckboxChange(node: CascaderOption, keeps = false) {
    const values = valuesFor([node])
    const ticks = latestTicks()
    const mark = markOf([node], ticks)
    const full = multiple && ticks.size >= limit
    // A group that can't be completed is emptied instead, or its box would be stuck.
    if ((mark === true && !keeps) || (full && mark === 'mixed')) remove(values)
    else if (full || !limit || !values.length) return false
    else add(values)
    // An iPhone's keyboard covers "确定", and there is too little room to lift the footer above it.
    Keyboard.dismiss()
    return true
  }

  const levelMark = useMemo(
    () => markOf(currentOptions),
    [currentOptions, ticked, cascading, allowParentSelection, loadData],
  )
  function handleSelectAll() {
    if (markOf(currentOptions, latestTicks()) === true) remove(getAllNodeValues(currentOptions))
    else add(valuesFor(currentOptions))
  }

  /** After a search the options may lack what was picked before. */
  const shown = useRef(new Map<TreeValue, Labelled>())
  useEffect(() => {
    if (labelInValue) for (const node of allNodes(optionsState).reverse()) shown.current.set(node.value, node)
  }, [labelInValue, optionsState])

  function labelled(values: TreeValue[]) {
    // One that isn't loaded yet keeps the label with which it was given.
    const known = [
      ...shown.current.values(),
      ...given.filter(({label}) => label != null),
      ...allNodes(optionsState).reverse(),
    ]
    const labels = new Map(known.map(({value, label}) => [value, label]))
    return values.map(value => ({label: labels.get(value), value}))
  }
  function emitChange(values: TreeValue[]) {
    const reported = cascading && returnParentWhenAllChildrenSelected ? asGroups(optionsState, values) : values
    const entries = labelInValue ? labelled(reported) : reported
    onChange?.((multiple ? entries : entries[0]) as Value)
  }

  return {
    innerValue,
    setInnerValue,
    /** How many of the tree's nodes are selected; a group counts as its leaves where it stands for them. */
    count: useMemo(() => {
      if (!ticked.size) return 0
      return new Set(getAllNodeValues(optionsState).filter(value => ticked.has(value))).size
    }, [optionsState, ticked]),
    levelMark,
    isSelected,
    isSelectable: (node: CascaderOption) => allowParentSelection || valuesFor([node]).length > 0,
    getNodeSelectionState: (node: CascaderOption) =>
      (({true: 'all', mixed: 'partial', false: 'none'}) as const)[`${markOf([node])}`],
    handleOptionPress: (node: CascaderOption) => handleCheckboxChange(node, !multiple),
    handleCheckboxChange,
    handleSelectAll,
    handleConfirm: () => emitChange([...latestTicks()]),
    handleReset: () => setInnerValue(givenValues),
    emitChange,
  }
}
