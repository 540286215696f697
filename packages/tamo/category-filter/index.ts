export {CategoryFilter, type CategoryFilterHandle} from './CategoryFilter'
export {CategoryItem} from './CategoryItem'
export {Checkbox} from './Checkbox'
export {
  type CategoryNode,
  filterTreeData,
  findNodeAndChildrenIds,
  findParentIds,
  flattenTree,
  getAllNodeIds,
  getChildKeys,
  getSiblingKeys,
  getTreeDataItem,
  removeRedundantIds,
} from './categories'
