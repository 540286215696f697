import type {GivenList} from '@tamo/theme/entries'
import type {TreeValue} from './branches'
import {allNodes, pathTo} from './nested'
import type {Mark} from './ticks'

// The rule by which only leaves are held. Here 1 and "1" are two values, and one value may stand under several groups.

type Nested = {value: TreeValue; children?: readonly Nested[] | null}

export const findPathByValue = <Node extends Nested>(value: TreeValue, roots: GivenList<Node>) => pathTo(roots, value)

export const leavesAmong = <Node extends Nested>(nodes: GivenList<Node>) =>
  allNodes(nodes).filter(node => !node.children?.length)

/** The values of the leaves, from top to bottom. */
export const getAllLeafNodes = (nodes: GivenList<Nested>) => leavesAmong(nodes).map(({value}) => value)

export const getAllNodeValues = (nodes: GivenList<Nested>): TreeValue[] => allNodes(nodes).map(({value}) => value)

/** The values with each group's replaced by those of its leaves. Those that are not in the tree stay. */
export function asLeaves(roots: readonly Nested[], values: readonly TreeValue[]) {
  if (!values.length) return []
  const held = new Set(values)
  const leaves = new Set(getAllLeafNodes(roots))
  const heldGroups = allNodes(roots).filter(({value}) => held.has(value) && !leaves.has(value))
  const groups = new Map(heldGroups.map(group => [group.value, getAllLeafNodes([group])]))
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
