/*
 * Builds one test from the search text and uses it twice: on the level on show, for a filtered
 * list, and on the whole tree, for hits with the way down to them. Without text there is no test,
 * so the level passes unchanged and the hits are empty.
 */
import {pathsWhere} from '@tamo/core/trees'
import {useEffect, useMemo} from 'react'
import {useLatest} from '../held'
import {type CascaderOption, labelsOf} from './options'

export type CascaderSearchResult = {node: CascaderOption; path: CascaderOption[]; pathLabels: string[]}

export type CascaderSearchProps<Option = object> = {
  /** The field that is searched. */
  treeNodeFilterProp?: string
  /** Decides in the place of that field. */
  filterTreeNode?(searchText: string, node: NoInfer<Option> & CascaderOption): unknown
  onSearch?: (text: string) => void
}

type Searched = CascaderSearchProps & {
  searchText: string
  currentOptions: CascaderOption[]
  optionsState: CascaderOption[]
  /** Without effect, like `setSearchText`. */
  showSearch?: boolean
  setSearchText?: (text: string) => void
}

export function useCascaderSearch({
  searchText,
  currentOptions,
  optionsState,
  treeNodeFilterProp = 'label',
  filterTreeNode,
  onSearch,
}: Searched) {
  const matches = useMemo(() => {
    if (!searchText) return undefined
    // An inline `filterTreeNode` is new at each render, so both searches below then run again each
    // time.
    if (filterTreeNode) return (node: CascaderOption) => filterTreeNode(searchText, node)
    const word = searchText.toLowerCase()
    // A missing field reads as `''`, which never contains the non-empty word; the number 120 is
    // hit by `12`.
    return (node: CascaderOption) => `${node[treeNodeFilterProp] ?? ''}`.toLowerCase().includes(word)
  }, [searchText, filterTreeNode, treeNodeFilterProp])

  const filteredOptions = useMemo(
    () => (matches ? currentOptions.filter(matches) : currentOptions),
    [currentOptions, matches],
  )
  const searchResults = useMemo((): CascaderSearchResult[] => {
    const paths = matches ? pathsWhere(optionsState, matches) : []
    return paths.map(path => ({node: path[path.length - 1], path, pathLabels: labelsOf(path)}))
  }, [optionsState, matches])

  // Not for each new handler: an inline one that sets state would be called without end.
  const tell = useLatest(onSearch)
  // Runs on mount too, so a search that starts empty is reported right away.
  useEffect(() => {
    if (!searchText) tell('')
  }, [searchText])

  return {filteredOptions, searchResults}
}
