import {childrenOf, fieldOf, isWhole, keyOf, nodesIn, nodeValue, type TreeValue, valuesIn} from '@tamo/core/trees'

export type FieldNames = {label?: string; value?: string; children?: string}

type Named = {fieldNames?: FieldNames}

export const fieldsOf = ({label = 'name', value = 'id', children = 'children'}: FieldNames = {}) => ({
  label,
  value,
  children,
})

/** The number of levels below the top one. */
export function getMaxDepth(tree: readonly object[] | null | undefined, {fieldNames}: Named = {}): number {
  const fields = fieldsOf(fieldNames)
  const below = nodesIn(tree, fields).flatMap(node => childrenOf(node, fields))
  return below.length ? 1 + getMaxDepth(below, {fieldNames}) : 0
}

/** The keys of all that lies in the node. */
export const findTreeNodeKeys = (node: object, {fieldNames}: Named = {}) => valuesIn(node, fieldsOf(fieldNames))

export const coverListToObject = <Item extends object>(
  list: readonly Item[] | null | undefined,
  {key}: {key: string},
) => Object.fromEntries((list ?? []).map(item => [String(fieldOf(item, key)), item]))

/** The children at the end of the way: empty where a key isn't found, absent where a node has no list. */
export function findTreeByKeys<Node extends object>(
  tree: readonly Node[] | null | undefined,
  keys: readonly TreeValue[] | null | undefined,
  {fieldNames}: Named = {},
): readonly Node[] | undefined {
  if (!Array.isArray(tree) || !Array.isArray(keys)) return []
  const fields = fieldsOf(fieldNames)
  let level: readonly Node[] = tree
  for (const key of keys) {
    const node = nodesIn(level, fields).find(one => nodeValue(one, fields) === key)
    if (!node) return []
    const children = fieldOf(node, fields.children)
    if (!Array.isArray(children)) return undefined
    level = children
  }
  return level
}

type Judged = Named & {checkStrictly?: boolean}

/** Tells which nodes show ticked; made once for all rows. */
export function tickJudge(keys: readonly TreeValue[] | null | undefined, {fieldNames, checkStrictly}: Judged) {
  const fields = fieldsOf(fieldNames)
  const ticked = new Set(keys?.map(keyOf))
  const isTicked = (key: TreeValue) => ticked.has(keyOf(key))
  return (node: object) => (checkStrictly ? isTicked(nodeValue(node, fields)) : isWhole(node, isTicked, fields))
}

export const judgeChecked = (node: object, keys: readonly TreeValue[] | null | undefined, options: Judged = {}) =>
  tickJudge(keys, options)(node)
