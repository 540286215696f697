import type {TreeValue} from './branches'
import {allNodes, childrenOf, nodeValue, type TreeFields} from './nested'

/**
 * How far a press reaches in a list that holds groups as well as leaves; each goes further than the one before.
 * "alone": the node. "down": all that lies in it too. "releasing": an untick also takes the groups above off the list.
 * "completing": a tick also adds the groups above that it makes whole.
 */
export type Reach = 'alone' | 'down' | 'releasing' | 'completing'

type GroupRule = {
  fields: TreeFields
  reach: Reach
  /** Values with the same key are one tick. Without it, 1 and "1" are two. */
  keyOf?: (value: TreeValue) => TreeValue
  /** Groups that a tick leaves out: their values stand for all that lies in them, also for what a search hides. */
  isPart?: (node: object) => boolean
}

/** The ticked values, each once and in the order in which they were made, after a press on the last node of `path`. */
export function groupTicksAfter(
  values: readonly TreeValue[],
  path: readonly object[],
  ticked: boolean,
  {fields, reach, keyOf = value => value, isPart = () => false}: GroupRule,
) {
  const ticks = new Map<TreeValue, TreeValue>()
  const has = (value: TreeValue) => ticks.has(keyOf(value))
  const add = (value: TreeValue) => has(value) || ticks.set(keyOf(value), value)
  const remove = (value: TreeValue) => ticks.delete(keyOf(value))
  values.forEach(add)

  const [pressed, ...groups] = [...path].reverse()
  if (!pressed) return [...ticks.values()]
  const family = reach === 'alone' ? [pressed] : allNodes([pressed], fields)
  for (const node of family) {
    if (!ticked) remove(nodeValue(node, fields))
    else if (reach === 'alone' || !isPart(node)) add(nodeValue(node, fields))
  }
  for (const group of reach === 'alone' || reach === 'down' ? [] : groups) {
    if (!ticked) remove(nodeValue(group, fields))
    else if (reach === 'completing' && childrenOf(group, fields).every(child => has(nodeValue(child, fields)))) {
      add(nodeValue(group, fields))
    }
  }
  return [...ticks.values()]
}

/** A leaf when it is ticked, a group when all of its children are whole; its own tick doesn't count. */
export function isWhole(node: object, isTicked: (value: TreeValue) => boolean, fields: TreeFields): boolean {
  const children = childrenOf(node, fields)
  return children.length ? children.every(child => isWhole(child, isTicked, fields)) : isTicked(nodeValue(node, fields))
}
