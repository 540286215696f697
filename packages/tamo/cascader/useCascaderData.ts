import {findPathByValue, type TreeValue} from '@tamo/core/trees'
import {useMemo, useRef, useState} from 'react'
import {useFollow} from '../held'
import {DEFAULT_FIELD_NAMES} from './constants'
import {
  type CascaderLoadData,
  type CascaderOption,
  type FieldNames,
  hasChildren,
  lacksChildren,
  normalized,
} from './options'
import {type Loads, levelAt, loadsStillUnder, placeOf, withLoads} from './places'

export type CascaderDataProps<Option = object> = {
  /** A new list leads back to the top level. */
  options?: readonly (Option | object)[] | null
  fieldNames?: Partial<FieldNames>
  loadData?(path: (NoInfer<Option> & CascaderOption)[]): ReturnType<CascaderLoadData>
}

const top: CascaderOption[] = []

/** The tree with what has been loaded into it, the level on show, and the way down to that. */
export function useCascaderData({options, fieldNames, loadData}: CascaderDataProps) {
  const names = useFieldNames(fieldNames)
  const given = useMemo(() => normalized(options, names), [options, names])
  const [loads, setLoads] = useState<Loads>({})
  const optionsState = useMemo(() => (Object.keys(loads).length ? withLoads(given, loads) : given), [given, loads])

  const [path, setPath] = useState(top)
  const level = useMemo(() => levelAt(optionsState, path), [optionsState, path])
  const currentPath = level ? path : top
  const [replaced, setCurrentOptions] = useState<CascaderOption[]>()
  const currentOptions = replaced ?? level ?? optionsState
  useFollow(level, () => setCurrentOptions(undefined))
  useFollow(given, () => {
    setLoads(before => loadsStillUnder(given, before))
    setPath(top)
  })

  const underWay = useRef(new Set<string>())
  /** The place that opens when its children arrive. */
  const awaited = useRef<string>(undefined)
  const stayOnLevel = () => {
    awaited.current = undefined
  }
  const setCurrentPath = (next: CascaderOption[]) => {
    stayOnLevel()
    setPath(next)
  }

  async function handleLazyLoad(node: CascaderOption) {
    if (!loadData || !lacksChildren(node)) return
    const way = [...currentPath, node]
    const place = placeOf(way)
    awaited.current = place
    if (underWay.current.has(place)) return
    const note = (loading: boolean, children?: CascaderOption[]) =>
      setLoads(before => ({...before, [place]: {root: placeOf([way[0]]), loading, children}}))
    underWay.current.add(place)
    note(true)
    try {
      const children = normalized(await loadData(way), names)
      note(false, children)
      if (awaited.current === place) setCurrentPath([...currentPath, {...node, children}])
    } catch {
      // The loader tells of its own failures.
      note(false)
    }
    underWay.current.delete(place)
  }

  async function handleArrowPress(node: CascaderOption) {
    if (hasChildren(node)) setCurrentPath([...currentPath, node])
    else await handleLazyLoad(node)
  }

  function navigateToValue(value: TreeValue) {
    // Of several nodes with this value, the one on show is meant.
    const here = currentOptions.find(node => node.value === value)
    const found = here ? [...currentPath, here] : findPathByValue(value, optionsState)
    console.debug('[TamoCascader] sought:', value, 'top level:', optionsState.map(summaryOf))
    console.debug('[TamoCascader] found:', placeOf(found), 'path:', placeOf(found.slice(0, -1)))
    // A load that is awaited still opens: its loader may have caused the new options that led here.
    if (found.length) setPath(found.slice(0, -1))
  }

  return {
    optionsState,
    currentOptions,
    currentPath,
    setCurrentOptions,
    setCurrentPath,
    handleBreadcrumbPress: (index: number) => setCurrentPath(currentPath.slice(0, index + 1)),
    handleArrowPress,
    handleLazyLoad,
    navigateToValue,
    stayOnLevel,
  }
}

const summaryOf = (node: CascaderOption) => [node.label, node.value, typeof node.value, hasChildren(node)]

/** The same record for as long as the names are the same. */
function useFieldNames(given?: Partial<FieldNames>): FieldNames {
  const name = (field: keyof FieldNames) => given?.[field] || DEFAULT_FIELD_NAMES[field]
  const [label, value, children, isLeaf] = [name('label'), name('value'), name('children'), name('isLeaf')]
  return useMemo(() => ({label, value, children, isLeaf}), [label, value, children, isLeaf])
}
