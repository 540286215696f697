export {type Branch, indexTree, keyOf, shownBranches, type Tree, type TreeOption, type TreeValue} from './branches'
export {
  asGroups,
  asLeaves,
  findPathByValue,
  getAllLeafNodes,
  getAllNodeValues,
  leavesAmong,
  markAmong,
  pathsWhere,
} from './leaves'
export {type Mark, marksOf, type TickMode, ticksAfter} from './ticks'
