export {type Branch, indexTree, keyOf, shownBranches, type Tree, type TreeOption, type TreeValue} from './branches'
export {groupTicksAfter, isWhole} from './groupTicks'
export {asGroups, asLeaves, findPathByValue, getAllNodeValues, leavesAmong, markAmong} from './leaves'
export {
  allNodes,
  childrenOf,
  fieldOf,
  isPart,
  narrowed,
  nodesIn,
  nodeValue,
  pathsWhere,
  pathTo,
  type TreeFields,
  valuesIn,
} from './nested'
export {type Mark, marksOf, type TickMode, ticksAfter} from './ticks'

// Only for remote applications.

export {getAllLeafNodes} from './leaves'
