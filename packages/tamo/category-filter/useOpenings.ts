import {childrenOf, pathTo, type TreeValue} from '@tamo/core/trees'
import {useState} from 'react'
import {useFollow} from '../held'
import {type CategoryNode, fields, groupIds, hasChildren} from './categories'

type Start = {defaultExpandedIds?: TreeValue[] | null; defaultExpandAll?: boolean}

/**
 * `opened` has the open node of each level, and makes the columns. The marks, which stay once they are made, only
 * decide how rows look. `found` is what a search has left of `data`.
 */
export function useOpenings(
  data: readonly CategoryNode[],
  found: readonly CategoryNode[] | undefined,
  {defaultExpandedIds, defaultExpandAll}: Start,
) {
  const [opened, setOpened] = useState<TreeValue[]>([])
  const [marks, setMarks] = useState(
    () => new Set([...(defaultExpandAll ? groupIds(data) : (defaultExpandedIds ?? [])), ...groupIds(found ?? [])]),
  )
  const mark = (ids: TreeValue[]) => setMarks(before => new Set([...before, ...ids]))
  useFollow(data, () => defaultExpandAll && setMarks(new Set(groupIds(data))))
  useFollow(found, () => found && mark(groupIds(found)))

  function open(id: TreeValue) {
    mark([id])
    const level = pathTo(data, id, fields).length - 1
    if (level >= 0) setOpened(before => [...before.slice(0, level), id])
  }

  /** With the groups on the two levels below it marked too. */
  function openWhole(node: CategoryNode) {
    const children = childrenOf(node, fields)
    const groups = [...children, ...children.flatMap(child => childrenOf(child, fields))].filter(hasChildren)
    mark(groups.map(({id}) => id))
    open(node.id)
  }

  return {opened, open, openWhole, isExpanded: (id: TreeValue) => marks.has(id) || opened.includes(id)}
}
