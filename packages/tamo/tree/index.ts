export {type TreeCheckInfo, TreeContext, UiContext} from './contexts'
export {useExpandedKeys, useFilterTreeData, useSearch, useValue} from './hooks'
export {coverListToObject, findTreeByKeys, findTreeNodeKeys, getMaxDepth, judgeChecked} from './nodes'
export {TamoTree} from './TamoTree'
