/*
 * Describes what the goods list's provider shares with the pieces that draw it, and creates the
 * context that carries it. The plain values stand in one type from which the setters are derived;
 * what only the provider decides, such as the pages and the loading functions, is added without
 * setters.
 */
import type {Pages, SortOrder} from '@tamo/core/requests'
import type {GivenRecord} from '@tamo/theme/entries'
import type {RecyclingListHandle} from '@tamo/theme/recycling-list'
import {createContext, type Dispatch, type RefObject, type SetStateAction} from 'react'
import type {OptionsLoad} from '../options/OptionsState'

export type CategoryValue = string | number | undefined
export type GoodsCategory = GivenRecord & {
  label?: string
  value?: CategoryValue
  disabled?: boolean
  children?: GoodsCategory[] | null
}

type State = {
  loading: boolean
  goodsList: unknown[]
  categoryList: GoodsCategory[]
  sort: SortOrder | undefined
  selectCategoryLevelOne: CategoryValue
  /** Absent: all of them. */
  selectCategoryLevelTwo: CategoryValue
  total: number
}

/**
 * A field `sort` yields `setSort`, so a field added to `State` obliges the provider to supply its
 * setter too.
 */
type Setters = {[Name in keyof State as `set${Capitalize<Name>}`]: Dispatch<SetStateAction<State[Name]>>}

export type GoodsListState = State &
  Setters & {
    loadMore(): void
    onRefresh(): void
    flatListRef: RefObject<RecyclingListHandle<unknown> | null>
    /** Of the whole first-level category, where an answer has told it. */
    categoryTotal: number | undefined
    pages: Pages<unknown>
    categoryLoad: OptionsLoad
  }

/** Read only inside `TamoGoodsListProvider`. */
export const GoodsListContext = createContext({} as GoodsListState)
