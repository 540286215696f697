import {type CascaderOption, lacksChildren} from './options'

/** What has been loaded or is on its way, by place; `root` is the place of the top-level node above it. */
export type Loads = Readonly<Record<string, {root: string; loading: boolean; children?: CascaderOption[]}>>

/** The whole way names a node, for a city may bear the value of its province. */
export const placeOf = (path: CascaderOption[]) => JSON.stringify(path.map(({value}) => value))

/** The nodes at the end of the way; nothing when the tree no longer has it. */
export const levelAt = (tree: CascaderOption[], path: CascaderOption[]) =>
  path.reduce<CascaderOption[] | undefined>(
    (level, step) => level?.find(node => node.children && node.value === step.value)?.children,
    tree,
  )

/** Children that the owner gives win over loaded ones. */
export const withLoads = (nodes: CascaderOption[], loads: Loads, above: CascaderOption[] = []): CascaderOption[] =>
  nodes.map(node => {
    const path = [...above, node]
    const load = lacksChildren(node) ? loads[placeOf(path)] : undefined
    const children = load?.children ?? node.children
    if (!load && !children) return node
    return {...node, loading: load?.loading ?? node.loading, children: children && withLoads(children, loads, path)}
  })

export function loadsStillUnder(roots: CascaderOption[], loads: Loads): Loads {
  const present = new Set(roots.map(root => placeOf([root])))
  return Object.fromEntries(Object.entries(loads).filter(([, {root}]) => present.has(root)))
}
