import {childrenOf, fieldOf, narrowed, type TreeValue} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'
import {useMemo} from 'react'
import {useFollow, useMirror} from '../held'
import {type FieldNames, fieldsOf} from './nodes'

export type Keys = TreeValue[] | null | undefined

// An empty field of a form comes as "".
export const useValue = (value: Keys) => useMirror<Keys>(value || undefined)

export const useSearch = (searchValue?: string) => useMirror(searchValue)

/** Another tree drops the openings that `expandedKeys` doesn't give. */
export function useExpandedKeys(expandedKeys: Keys, tree: unknown) {
  const [keys, setKeys] = useMirror(expandedKeys)
  useFollow(tree, () => setKeys(expandedKeys))
  return [keys, setKeys] as const
}

export type Search<Node> = {
  fieldNames?: FieldNames
  /** The field that is searched, whatever `fieldNames` says. */
  treeNodeFilterProp?: string
  filterTreeNode?: (text: string, node: Node) => unknown
}

const opened = {isLeaf: undefined}

/** The hits with all that lies in them, and the ways to them. */
export function useFilterTreeData<Node extends object>(
  tree: readonly Node[],
  text: string | undefined,
  {fieldNames, filterTreeNode, treeNodeFilterProp = 'name'}: Search<Node> = {},
) {
  const {value, children} = fieldsOf(fieldNames)
  return useMemo(() => {
    if (!text) return tree
    const fields = {value, children}
    const word = text.toUpperCase()
    const matches = (node: Node) =>
      typeof filterTreeNode === 'function'
        ? filterTreeNode(text, node)
        : textIn(fieldOf(node, treeNodeFilterProp)).toUpperCase().includes(word)
    const whole = (node: Node): Node => ({...node, ...opened, [children]: childrenOf(node, fields).map(whole)})
    return narrowed(tree, node => (matches(node) ? whole(node) : undefined), fields, opened)
  }, [tree, text, value, children, filterTreeNode, treeNodeFilterProp])
}
