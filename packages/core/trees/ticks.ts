import {type Branch, keyOf, type Tree, type TreeOption, type TreeValue} from './branches'

/**
 * "independent": each node on its own. "linked": a node is ticked with all that lies in it, and when all of its children
 * are. A disabled node, with all that lies in it, neither follows its parent nor counts for it.
 */
export type TickMode = 'independent' | 'linked'

/** "mixed": only some of what lies in the node is ticked. */
export type Mark = boolean | 'mixed'

type AnyBranch = Branch<TreeOption>
type Ticks = Map<string, TreeValue>

const followers = (branch: AnyBranch) => branch.children.filter(({node}) => !node.disabled)

const family = (branch: AnyBranch): AnyBranch[] => [branch, ...followers(branch).flatMap(family)]

const leaders = ({node, parent}: AnyBranch): AnyBranch[] =>
  parent && !node.disabled && !parent.node.disabled ? [parent, ...leaders(parent)] : []

const tick = (ticks: Ticks, {key, node}: AnyBranch) => ticks.set(key, node.value)

/** Adds what follows from the ticks: a caller may bring only the parents, or only the children. */
function link(tree: Tree<TreeOption>, ticks: Ticks) {
  const enabled = [...tree.values()].filter(({node}) => !node.disabled)
  for (const branch of enabled) if (ticks.has(branch.key)) for (const child of followers(branch)) tick(ticks, child)
  for (const branch of enabled.reverse()) {
    const children = followers(branch)
    if (children.length && children.every(({key}) => ticks.has(key))) tick(ticks, branch)
  }
}

function ticksOf(tree: Tree<TreeOption>, values: readonly TreeValue[], mode: TickMode) {
  const ticks: Ticks = new Map(values.map(value => [keyOf(value), value]))
  if (mode === 'linked') link(tree, ticks)
  return ticks
}

/** The ticked values after a press, in the order in which they were made. Those that are not in the tree stay. */
export function ticksAfter(tree: Tree<TreeOption>, values: readonly TreeValue[], pressed: TreeValue, mode: TickMode) {
  const branch = tree.get(keyOf(pressed))
  if (!branch || branch.node.disabled) return [...values]
  const ticks = ticksOf(tree, values, mode)
  if (ticks.has(branch.key)) {
    const leaving = mode === 'linked' ? [...family(branch), ...leaders(branch)] : [branch]
    for (const {key} of leaving) ticks.delete(key)
  } else {
    tick(ticks, branch)
    if (mode === 'linked') link(tree, ticks)
  }
  return [...ticks.values()]
}

/** What the boxes show, by key; the empty ones are left out. */
export function marksOf(tree: Tree<TreeOption>, values: readonly TreeValue[], mode: TickMode) {
  const ticked = [...ticksOf(tree, values, mode).keys()]
  const marks = new Map<string, Mark>(ticked.map(key => [key, true]))
  if (mode === 'independent') return marks
  for (const key of ticked) {
    const branch = tree.get(key)
    for (const leader of branch ? leaders(branch) : []) if (!marks.has(leader.key)) marks.set(leader.key, 'mixed')
  }
  return marks
}
