import {recordsIn, textIn} from '@tamo/core/utilities'
import type {CategoryValue, GoodsCategory} from './context'

export const labelOf = ({label}: GoodsCategory) => textIn(label) || '未命名'

/** 1 and "1" name one category. */
export const isSame = (one: CategoryValue, other: CategoryValue) => textIn(one) === textIn(other)

/** Without those that lack a value, which would pass for "全部". */
export const childrenOf = (categories: GoodsCategory[], chosen: CategoryValue) =>
  recordsIn(categories.find(({value}) => isSame(value, chosen))?.children).filter(({value}) => textIn(value))
