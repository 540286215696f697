const step = 18
/** Deeper nodes would have no room for their names. */
const deepest = 8

/** How far the row of a tree's node stands in. */
export const indentOf = (depth: number) => Math.min(depth, deepest) * step
