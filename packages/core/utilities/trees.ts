export type TreeNode<T> = T & {items: TreeNode<T>[]}

/**
 * Hangs every record of a flat list into the `items` of its parent and gives the roots. The records themselves are
 * changed. One whose parent is not in the list is in no tree.
 */
export function generatedTreeData<T extends object>(
  list: readonly T[],
  idField = 'id',
  parentField = 'parent_id',
): TreeNode<T>[] {
  const field = (record: T, name: string) => (record as Record<string, unknown>)[name]
  const nodes = list.map(record => Object.assign(record, {items: []}) as TreeNode<T>)
  // Ids come as numbers here and as texts there.
  const byId = new Map(nodes.map(node => [String(field(node, idField)), node]))
  return nodes.filter(node => {
    const parent = field(node, parentField)
    if (!parent || field(node, idField) === 0) return true
    byId.get(String(parent))?.items.push(node)
    return false
  })
}
