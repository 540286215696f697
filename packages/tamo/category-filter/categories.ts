import {allNodes, childrenOf, narrowed, nodesIn, pathTo, type TreeValue, valuesIn} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'

/** Ids are compared strictly: 1 and "1" are two categories. */
export type CategoryNode = {id: TreeValue; title: string; children?: CategoryNode[] | null; [field: string]: unknown}

export type CheckedCategory = CategoryNode & {checked: boolean; children?: CheckedCategory[] | null}

export type FilterOption = (node: CategoryNode, text: string) => unknown

type Tree = readonly CategoryNode[]

export const fields = {value: 'id', children: 'children'}

const idsOf = (nodes: Tree) => nodes.map(({id}) => id)

export const hasChildren = (node: CategoryNode) => childrenOf(node, fields).length > 0

export const flattenTree = (tree: Tree) => allNodes(tree, fields)

export const getAllNodeIds = (tree: Tree) => idsOf(flattenTree(tree))

export const groupIds = (tree: Tree) => idsOf(flattenTree(tree).filter(hasChildren))

export const getTreeDataItem = (tree: Tree, id: TreeValue) => pathTo(tree, id, fields).at(-1)

export function findNodeAndChildrenIds(tree: Tree, id: TreeValue) {
  const node = getTreeDataItem(tree, id)
  return node ? [id, ...valuesIn(node, fields)] : []
}

export const getChildKeys = (tree: Tree, id: TreeValue) => findNodeAndChildrenIds(tree, id).slice(1)

export const findParentIds = (tree: Tree, id: TreeValue) => idsOf(pathTo(tree, id, fields).slice(0, -1))

/** The node is among them. */
export function getSiblingKeys(tree: Tree, id: TreeValue) {
  const [node, parent] = pathTo(tree, id, fields).reverse()
  if (!node) return []
  return idsOf(parent ? childrenOf(parent, fields) : nodesIn(tree, fields))
}

/** The hits, without what lies in them, and the ways to them. */
export function filterTreeData(tree: Tree, text: string, filterOption?: FilterOption): Tree {
  if (!text.trim()) return tree
  const word = text.toLowerCase()
  const matches = filterOption ?? (({title}) => textIn(title).toLowerCase().includes(word))
  const alone = ({children: _, ...node}: CategoryNode) => node
  return narrowed(tree, node => (matches(node, text) ? alone(node) : undefined), fields)
}

/** A listed group stands for all that lies in it only when all of that is listed: else it would hide an untick. */
export function removeRedundantIds(tree: Tree, ids: readonly TreeValue[]) {
  const listed = new Set(ids)
  const contents = flattenTree(tree).map(node => (listed.has(node.id) ? valuesIn(node, fields) : []))
  const covered = new Set(contents.filter(inner => inner.every(id => listed.has(id))).flat())
  return ids.filter(id => !covered.has(id))
}

export const checkTree = (tree: Tree | undefined, checked: ReadonlySet<TreeValue>): CheckedCategory[] =>
  nodesIn(tree, fields).map(({children, ...node}) => ({
    ...node,
    checked: checked.has(node.id),
    ...(children && {children: checkTree(children, checked)}),
  }))

/** The top level, then the children of the opened nodes: three columns at most. */
export function columnsOf(tree: Tree, opened: readonly TreeValue[]) {
  const inner = opened.flatMap(id => {
    const node = getTreeDataItem(tree, id)
    return node && hasChildren(node) ? [{parent: id, nodes: childrenOf(node, fields)}] : []
  })
  return [{parent: undefined, nodes: nodesIn(tree, fields)}, ...inner].slice(0, 3)
}
