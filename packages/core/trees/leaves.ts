import type {TreeValue} from './branches'
import {allNodes, pathTo} from './nested'
import type {Mark} from './ticks'

// The rule by which only leaves are held. Here 1 and "1" are two values, and one value may stand under several groups.

type Nested = {value: TreeValue; children?: readonly Nested[] | null}

const fields = {value: 'value', children: 'children'}

/** For each node that passes, the way from the top down to it; a node comes before its children. */
export function pathsWhere<Node extends Nested>(roots: readonly Node[], passes: (node: Node) => unknown) {
  const paths: Node[][] = []
  const way: Node[] = []
  function visit(node: Node) {
    way.push(node)
    if (passes(node)) paths.push([...way])
    for (const child of node.children ?? []) visit(child as Node)
    way.pop()
  }
  for (const root of roots) visit(root)
  return paths
}

export const findPathByValue = <Node extends Nested>(value: TreeValue, roots: readonly Node[]): Node[] =>
  pathTo(roots, value, fields)

export function leavesAmong<Node extends Nested>(nodes: readonly Node[]) {
  const leaves: Node[] = []
  const add = (node: Nested): unknown =>
    node.children?.length ? node.children.forEach(add) : leaves.push(node as Node)
  nodes.forEach(add)
  return leaves
}

/** The values of the leaves, from top to bottom. */
export const getAllLeafNodes = (nodes: readonly Nested[]) => leavesAmong(nodes).map(({value}) => value)

export const getAllNodeValues = (nodes: readonly Nested[]): TreeValue[] =>
  allNodes(nodes, fields).map(({value}) => value)

/** The values with each group's replaced by those of its leaves. Those that are not in the tree stay. */
export function asLeaves(roots: readonly Nested[], values: readonly TreeValue[]) {
  if (!values.length) return []
  const held = new Set(values)
  const leaves = new Set(getAllLeafNodes(roots))
  const paths = pathsWhere(roots, ({value}) => held.has(value) && !leaves.has(value))
  const groups = new Map(paths.map(path => [path[path.length - 1].value, getAllLeafNodes(path.slice(-1))]))
  return [...new Set(values.flatMap(value => groups.get(value) ?? value))]
}

/** The leaves with those that fill a group replaced by the highest such group. */
export function asGroups(roots: readonly Nested[], leaves: readonly TreeValue[]) {
  const held = new Set(leaves)
  const groupOf = new Map<TreeValue, TreeValue>()
  function visit(node: Nested) {
    if (!node.children?.length) return
    const own = getAllLeafNodes([node])
    if (markAmong(own, held) === true) for (const leaf of own) groupOf.set(leaf, node.value)
    else node.children.forEach(visit)
  }
  roots.forEach(visit)
  return [...new Set(leaves.map(leaf => groupOf.get(leaf) ?? leaf))]
}

/** What a box shows that stands for these values. */
export function markAmong(values: readonly TreeValue[], held: ReadonlySet<TreeValue>): Mark {
  if (!values.some(value => held.has(value))) return false
  return values.every(value => held.has(value)) || 'mixed'
}
