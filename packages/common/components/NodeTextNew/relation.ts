import type {GoodsCartLine} from '@tamo/core/stores'
import type {ReactNode} from 'react'

type Id = number | string

export type CategoryNode = {
  /** Special categories have negative ids. */
  id: Id
  parent_id?: Id | null
  /** 1: a top-level category. */
  level?: number | null
  /** The category's own id and those of all below it. */
  ids?: Id[] | null
  items?: unknown[] | null
  opened?: boolean | null
  /** Drawn before the name, in the place of an arrow behind it. */
  comp?: () => ReactNode
}

export type ChosenCategory = Partial<Pick<CategoryNode, 'id' | 'parent_id' | 'level'>>

/** How a category stands to the chosen one: "head" is the top-level category that holds it, or itself on that level. */
export function relationTo(chosen: ChosenCategory, {id, parent_id, level}: CategoryNode) {
  if (chosen.id == null) return 'other'
  if (chosen.parent_id === id) return 'head'
  if (chosen.id === id) return chosen.level === 1 ? 'head' : 'chosen'
  return level !== 1 && (chosen.id === parent_id || chosen.parent_id === parent_id) ? 'near' : 'other'
}

/** How many goods of the cart belong under a category. */
export function pickedUnder({ids}: CategoryNode, cart: GoodsCartLine[]) {
  // Categories and goods come from two services, which may write an id as a number or as a text.
  const covered = new Set(ids?.map(String))
  return cart.filter(
    ({category_id, item_category_id, quantity, _delete}) =>
      !_delete && Number(quantity) !== 0 && covered.has(String(category_id || item_category_id)),
  ).length
}
