import type {GivenList} from '@tamo/theme/entries'
import {recordsIn} from './fromOutside'

export type TreeNode<T, Children extends string = 'items'> = T & {[Name in Children]: TreeNode<T, Children>[]}

type Options<Children> = {
  /** The nodes are copies, and the records stay as they are. */
  copy?: boolean
  /** The name of a node's list of children. */
  childrenField?: Children
}

/**
 * Hangs every record of a flat list into the `items` of its parent and gives the roots. Without `copy` the records
 * themselves are changed. One whose parent is not in the list is in no tree.
 */
export function generatedTreeData<T extends object, Children extends string = 'items'>(
  list: GivenList<T>,
  idField = 'id',
  parentField = 'parent_id',
  {copy = false, childrenField = 'items' as Children}: Options<Children> = {},
): TreeNode<T, Children>[] {
  const field = (record: T, name: string) => (record as Record<string, unknown>)[name]
  const nodes = recordsIn(list).map(
    record => Object.assign(copy ? {...record} : record, {[childrenField]: []}) as TreeNode<T, Children>,
  )
  // Ids come as numbers here and as texts there.
  const byId = new Map(nodes.map(node => [String(field(node, idField)), node]))
  return nodes.filter(node => {
    const parent = field(node, parentField)
    if (!parent || field(node, idField) === 0) return true
    const siblings: unknown[] | undefined = byId.get(String(parent))?.[childrenField]
    siblings?.push(node)
    return false
  })
}
