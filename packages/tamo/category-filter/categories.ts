/*
 * Answers questions about a category tree and its ids: what lies in a node, which nodes lead to
 * it, what a search leaves, and which ticked ids say nothing new. The walking is left to the
 * shared tree helpers, which learn the names of the id and children fields from `fields`. The
 * functions keep no state, and a missing tree counts as an empty one.
 */
import {allNodes, childrenOf, narrowed, nodesIn, pathTo, type TreeValue, valuesIn} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'
import type {GivenRecord} from '@tamo/theme/entries'

/** Ids are compared strictly: 1 and "1" are two categories. */
export type CategoryNode = GivenRecord & {id: TreeValue; title: string; children?: CategoryNode[] | null}

/** The same as services write it. */
export type GivenNode = GivenRecord & {id: TreeValue; title?: string | null; children?: readonly GivenNode[] | null}

export type CheckedCategory = CategoryNode & {checked: boolean; children?: CheckedCategory[] | null}

/**
 * A truthy result is a hit. The text arrives as typed, neither trimmed nor in lower case.
 */
export type FilterOption<Node = CategoryNode> = (node: Node, text: string) => unknown

type Tree<Node = GivenNode> = readonly Node[] | null | undefined

export const fields = {value: 'id', children: 'children'}

const idsOf = (nodes: readonly GivenNode[]) => nodes.map(({id}) => id)

const wayTo = <Node extends GivenNode>(tree: Tree<Node>, id: TreeValue) => pathTo(tree ?? [], id, fields)

export const hasChildren = (node: GivenNode) => childrenOf(node, fields).length > 0

export const flattenTree = <Node extends GivenNode>(tree: Tree<Node>) => allNodes(tree ?? [], fields)

export const getAllNodeIds = (tree: Tree) => idsOf(flattenTree(tree))

export const groupIds = (tree: Tree) => idsOf(flattenTree(tree).filter(hasChildren))

export const getTreeDataItem = <Node extends GivenNode>(tree: Tree<Node>, id: TreeValue) => wayTo(tree, id).at(-1)

/**
 * The node's own id comes first, which `getChildKeys` relies on when it cuts off one entry. An
 * unknown id gives an empty list.
 */
export function findNodeAndChildrenIds(tree: Tree, id: TreeValue) {
  const node = getTreeDataItem(tree, id)
  return node ? [id, ...valuesIn(node, fields)] : []
}

export const getChildKeys = (tree: Tree, id: TreeValue) => findNodeAndChildrenIds(tree, id).slice(1)

/**
 * The path runs from the top level down to the node itself, so dropping the last entry leaves the
 * ancestors, outermost first.
 */
export const findParentIds = (tree: Tree, id: TreeValue) => idsOf(wayTo(tree, id).slice(0, -1))

/** The node is among them. */
export function getSiblingKeys(tree: Tree, id: TreeValue) {
  // Reversed, the path starts with the node and then its parent. A node without a parent is on the
  // top level, so its siblings are the top nodes.
  const [node, parent] = wayTo(tree, id).reverse()
  if (!node) return []
  return idsOf(parent ? childrenOf(parent, fields) : nodesIn(tree, fields))
}

/** The hits, without what lies in them, and the ways to them. */
export function filterTreeData<Node extends GivenNode>(
  tree: Tree<Node>,
  text: string,
  filterOption?: FilterOption<Node>,
): readonly Node[] {
  if (!tree || !text.trim()) return tree ?? []
  const word = text.toLowerCase()
  const matches = filterOption ?? (({title}) => textIn(title).toLowerCase().includes(word))
  // A hit loses its children here, so a group that matches is shown as a leaf.
  const alone = ({children: _, ...node}: Node) => node as Node
  return narrowed(tree, node => (matches(node, text) ? alone(node) : undefined), fields)
}

/** A listed group stands for all that lies in it only when all of that is listed: else it would hide an untick. */
export function removeRedundantIds<Id extends TreeValue>(tree: Tree, ids: readonly Id[]) {
  const listed = new Set<TreeValue>(ids)
  // With A, B, b1, deep and C listed but b2 not, A and B cover nothing since b2 lies in both,
  // while b1 covers deep: A, B, b1 and C remain. Unlisted nodes and leaves give empty lists, which
  // pass `every` but add nothing.
  const contents = flattenTree(tree).map(node => (listed.has(node.id) ? valuesIn(node, fields) : []))
  const covered = new Set(contents.filter(inner => inner.every(id => listed.has(id))).flat())
  return ids.filter(id => !covered.has(id))
}

export const checkTree = (tree: Tree<CategoryNode>, checked: ReadonlySet<TreeValue>): CheckedCategory[] =>
  nodesIn(tree, fields).map(({children, ...node}) => ({
    ...node,
    checked: checked.has(node.id),
    ...(children && {children: checkTree(children, checked)}),
  }))

/** The top level, then the children of the opened nodes: three columns at most. */
export function columnsOf(tree: Tree<CategoryNode>, opened: readonly TreeValue[]) {
  // An unknown id or a leaf adds no column. With the top level counted, just the first two opened
  // groups fit.
  const inner = opened.flatMap(id => {
    const node = getTreeDataItem(tree, id)
    return node && hasChildren(node) ? [{parent: id, nodes: childrenOf(node, fields)}] : []
  })
  return [{parent: undefined, nodes: nodesIn(tree, fields)}, ...inner].slice(0, 3)
}
