import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

export type CategoryBranch = {id: number; name?: string; children?: CategoryBranch[] | null}

/** All categories of goods at once, each with its children. */
export const findCategoryTree = endpoint<CategoryBranch[] | null>(ErpHttp, '/erp-mdm/qel.erp.category.all.tree')
