import {ok, type Service} from './http'
import type {Identity} from './identity'
import {categoryTree} from './seed/categoryTree'

/** All categories at once, each with its children. */
export const createCategoryTree = ({guarded}: Identity): Service =>
  guarded({'/erp-mdm/qel.erp.category.all.tree': () => ok(categoryTree)})
