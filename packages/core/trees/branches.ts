export type TreeValue = string | number

export type TreeOption = {value: TreeValue; label?: string; disabled?: boolean; children?: readonly TreeOption[] | null}

/** A node with its place in the tree. */
export type Branch<Node> = {key: string; node: Node; depth: number; parent?: Branch<Node>; children: Branch<Node>[]}

/** Every branch by its key, each one before its children. */
export type Tree<Node> = ReadonlyMap<string, Branch<Node>>

/** Ids come as numbers here and as texts there. */
export const keyOf = (value: TreeValue) => String(value)

/** Of two nodes with one value only the first counts; the children of both are its own. */
export function indexTree<Node extends TreeOption>(roots: readonly Node[]): Tree<Node> {
  const tree = new Map<string, Branch<Node>>()
  function add(node: Node, parent?: Branch<Node>) {
    const key = keyOf(node.value)
    let branch = tree.get(key)
    if (!branch) {
      branch = {key, node, depth: parent ? parent.depth + 1 : 0, parent, children: []}
      tree.set(key, branch)
      parent?.children.push(branch)
    }
    for (const child of node.children ?? []) add(child as Node, branch)
  }
  for (const root of roots) add(root)
  return tree
}

/**
 * The rows of a tree from top to bottom, without what lies in `folded` branches. A keyword leaves the nodes whose label
 * holds it, with the way to them and all that lies in them.
 */
export function shownBranches<Node extends TreeOption>(tree: Tree<Node>, keyword = '', folded: readonly string[] = []) {
  const word = keyword.trim().toLowerCase()
  const rows: Branch<Node>[] = []
  function show(branch: Branch<Node>, inHit: boolean) {
    const hit = inHit || `${branch.node.label ?? ''}`.toLowerCase().includes(word)
    const end = rows.push(branch)
    for (const child of branch.children) show(child, hit)
    if (!hit && rows.length === end) rows.pop()
    else if (folded.includes(branch.key)) rows.length = end
  }
  for (const branch of tree.values()) if (!branch.parent) show(branch, !word)
  return rows
}
