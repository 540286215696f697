export {type Branch, indexTree, keyOf, shownBranches, type Tree, type TreeOption, type TreeValue} from './branches'
export {type Mark, marksOf, type TickMode, ticksAfter} from './ticks'
