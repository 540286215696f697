import type {GivenList} from '@tamo/theme/entries'
import {recordsIn} from '../utilities/fromOutside'
import type {TreeValue} from './branches'

/** The names of the fields in which a tree's records hold their value and their children. */
export type TreeFields = {value: string; children: string}

const plainFields: TreeFields = {value: 'value', children: 'children'}

export const fieldOf = (node: object, field: string) => (node as Record<string, unknown>)[field]

export const nodeValue = (node: object, fields: TreeFields) => fieldOf(node, fields.value) as TreeValue

/** What has no value can't be opened or ticked, and is left out. */
export const nodesIn = <Node extends object>(list: GivenList<Node>, fields: TreeFields) =>
  recordsIn(list).filter(node => (nodeValue(node, fields) ?? null) !== null)

export const childrenOf = <Node extends object>(node: Node, fields: TreeFields) =>
  nodesIn(fieldOf(node, fields.children) as Node[], fields)

/** Meets each node before its children. `way` leads from the top down to the node, and changes as the walk goes on. */
function walk<Node extends object>(
  roots: GivenList<Node>,
  fields: TreeFields,
  meet: (node: Node, way: Node[]) => void,
) {
  const way: Node[] = []
  function visit(node: Node) {
    way.push(node)
    meet(node, way)
    childrenOf(node, fields).forEach(visit)
    way.pop()
  }
  nodesIn(roots, fields).forEach(visit)
}

/** Every node, each one before its children. */
export function allNodes<Node extends object>(roots: GivenList<Node>, fields = plainFields) {
  const all: Node[] = []
  walk(roots, fields, node => all.push(node))
  return all
}

/** The values of all that lies in a node. */
export const valuesIn = (node: object, fields: TreeFields) =>
  allNodes(childrenOf(node, fields), fields).map(inner => nodeValue(inner, fields))

/** For each node that passes, the way from the top down to it. */
export function pathsWhere<Node extends object>(
  roots: GivenList<Node>,
  passes: (node: Node) => unknown,
  fields = plainFields,
) {
  const paths: Node[][] = []
  walk(roots, fields, (node, way) => passes(node) && paths.push([...way]))
  return paths
}

/** From the top level down to the first node with that very value; empty when there is none. */
export function pathTo<Node extends object>(roots: GivenList<Node>, value: TreeValue, fields = plainFields): Node[] {
  for (const node of nodesIn(roots, fields)) {
    if (nodeValue(node, fields) === value) return [node]
    const rest = pathTo(childrenOf(node, fields), value, fields)
    if (rest.length) return [node, ...rest]
  }
  return []
}

const parts = new WeakSet<object>()

/** Whether `narrowed` has left out some of what lies in the node. */
export const isPart = (node: object) => parts.has(node)

/** What `hit` makes of the nodes that are sought, inside copies of the nodes that lead to them. */
export function narrowed<Node extends object>(
  roots: GivenList<Node>,
  hit: (node: Node) => Node | undefined,
  fields: TreeFields,
  leading?: object,
): Node[] {
  return nodesIn(roots, fields).flatMap(node => {
    const found = hit(node)
    if (found) return [found]
    const inner = childrenOf(node, fields)
    const children = narrowed(inner, hit, fields, leading)
    if (!children.length) return []
    const copy = {...node, ...leading, [fields.children]: children}
    if (children.length < inner.length || children.some(isPart)) parts.add(copy)
    return [copy]
  })
}
