/*
 * Holds the state of a goods browser and shares it through the context: categories, the choice
 * among them, the sort and the pages of goods. Arriving categories set the choice; choice, sort
 * and parameters make up the page request, and its answers flow into the goods and totals.
 * Applications may overwrite these through the setters, so fetched and written values are kept
 * apart and reconciled during the draw. The order of the hooks matters, as later ones read what
 * earlier ones return.
 */
import {countedPage, type GivenPage, type Page, type SortOrder, usePages} from '@tamo/core/requests'
import {recordsIn} from '@tamo/core/utilities'
import {entriesIn, type GivenList, type GivenValue} from '@tamo/theme/entries'
import type {RecyclingListHandle} from '@tamo/theme/recycling-list'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {useFollow, useHeld, useMirror} from '../held'
import {useRequestOptions} from '../options'
import {childrenOf, isSame} from './categories'
import {type CategoryValue, type GoodsCategory, GoodsListContext} from './context'

export type GoodsPageRequest = {
  /** From 0. */
  pageNum: number
  pageSize: number
  sort?: SortOrder
  categoryOne?: CategoryValue
  categoryTwo?: CategoryValue
}

export type GoodsRequests<Item, ProductParams, CategoryParams, Request = GivenValue> = {
  categoryRequest?: (params: CategoryParams) => Promise<GivenList<GoodsCategory>>
  categoryParams?: CategoryParams
  productRequest?: (request: Request) => Promise<GivenPage<Item>>
  /** Go with every page request, and win over its own fields. */
  productParams?: ProductParams
  pageSize?: number
}

type ProviderProps<Item, ProductParams, CategoryParams, Request = GivenValue> = GoodsRequests<
  Item,
  ProductParams,
  CategoryParams,
  Request
> & {children?: ReactNode}

/**
 * Gives `productRequest` a request typed as the page fields together with the caller's parameters.
 * The looser signature below is for handlers that type their request themselves.
 */
export function TamoGoodsListProvider<Item, ProductParams = object, CategoryParams = object>(
  props: ProviderProps<Item, ProductParams, CategoryParams, GoodsPageRequest & ProductParams>,
): ReactNode
export function TamoGoodsListProvider<Item, ProductParams, CategoryParams>(
  props: ProviderProps<Item, ProductParams, CategoryParams>,
): ReactNode
export function TamoGoodsListProvider<Item, ProductParams, CategoryParams>({
  categoryRequest,
  categoryParams = {} as CategoryParams,
  productRequest,
  productParams = {} as ProductParams,
  pageSize = 10,
  children,
}: ProviderProps<Item, ProductParams, CategoryParams>) {
  const [categoryList, setCategoryList] = useState<GoodsCategory[]>([])
  const [categoryOne, setSelectCategoryLevelOne] = useState<CategoryValue>()
  const [categoryTwo, setSelectCategoryLevelTwo] = useState<CategoryValue>()
  const [sort, setSort] = useState<SortOrder>()
  const flatListRef = useRef<RecyclingListHandle<unknown>>(null)

  const categoryLoad = useRequestOptions(noCategories, categoryParams, categoryRequest)
  // Runs within the draw in which the options change. The sub-category stays if the first new
  // category has it too: with 11 chosen and an arriving category 3 that has a child 11, the choice
  // becomes 3 and 11; without that child it becomes 3 alone.
  useFollow(categoryLoad.options, () => {
    const arrived = recordsIn(categoryLoad.options)
    const first = arrived[0]?.value
    setCategoryList(arrived)
    setSelectCategoryLevelOne(first)
    setSelectCategoryLevelTwo(childrenOf(arrived, first).find(({value}) => isSame(value, categoryTwo))?.value)
  })

  const choice = {pageSize, sort, categoryOne, categoryTwo}
  async function loadPage(pageNum: number, _options: unknown, before: Page<Item>[]): Promise<Page<Item>> {
    if (!productRequest) return {rows: [], more: false}
    // The order decides: a `pageSize` of 3 in `productParams` replaces the default of 10.
    const request: GoodsPageRequest = {pageNum, ...choice, ...productParams}
    const page = countedPage(await productRequest(request), pageNum)
    // `before` holds the pages already loaded. With a total of 4 and two rows a page, page 0 comes
    // to 2 and leaves more, page 1 comes to 4 and ends the list. Without a total the first page is
    // also the last.
    const loaded = before.reduce((sum, {rows}) => sum + rows.length, page.rows.length)
    // A total that is too high would have the list ask for empty pages without end.
    return {...page, more: page.rows.length > 0 && loaded < (page.total ?? 0)}
  }
  // Whether the goods differ from the fetched rows. It is state because `usePages` needs it before
  // the goods below can be compared.
  const [written, setWritten] = useState(false)
  const pages = usePages<Item>(loadPage, [choice, productParams], {clear: 'onChange', written})
  const [goodsList, setGoodsList] = useHeld<unknown[]>(pages.rows)
  const [shown, setShown] = useState(pages)
  if (pages.rows !== shown.rows) {
    setShown(pages)
    // A further page joins what an application has written into the goods.
    const joins = goodsList !== shown.rows && pages.first === shown.first
    // `shown` still has the rows of the draw before, so the slice is just what the new page added:
    // with one row shown and two fetched, only the second is appended to the written goods. A new
    // first page replaces them instead.
    setGoodsList(joins ? [...entriesIn(goodsList), ...pages.rows.slice(shown.rows.length)] : pages.rows)
  }
  // The comparison is needed here: setting state in every draw would never come to rest.
  if (written !== (goodsList !== pages.rows)) setWritten(!written)
  // A total or loading state that an application sets holds until the pages give a different one.
  const [total, setTotal] = useMirror(pages.total ?? 0)
  const [loading, setLoading] = useMirror(Boolean(pages.loading))

  // Turns false and true again with each load of a first page, which is when the list goes to its
  // top. A further page loads as 'next' and leaves the position alone.
  const hasFirstPage = pages.loading !== 'first'
  useEffect(() => {
    if (hasFirstPage) flatListRef.current?.scrollToOffset({offset: 0, animated: false})
  }, [hasFirstPage])

  // The answers for a sub-category don't tell the count of the whole.
  const [categoryTotal, setCategoryTotal] = useState<number>()
  const wholeTotal = categoryTwo === undefined ? pages.total : undefined
  // Compared as text, because a caller may hand over a new but equal `productParams` object at
  // each draw, which must not drop the count.
  useFollow(JSON.stringify([categoryOne, productParams]), () => setCategoryTotal(undefined))
  if (wholeTotal !== undefined && wholeTotal !== categoryTotal) setCategoryTotal(wholeTotal)

  const state = {
    loading,
    goodsList,
    categoryList,
    sort,
    selectCategoryLevelOne: categoryOne,
    selectCategoryLevelTwo: categoryTwo,
    total,
    setLoading,
    setGoodsList,
    setCategoryList,
    setSort,
    setSelectCategoryLevelOne,
    setSelectCategoryLevelTwo,
    setTotal,
    loadMore: pages.loadMore,
    onRefresh: pages.refresh,
    flatListRef,
    categoryTotal,
    pages,
    categoryLoad,
  }
  return <GoodsListContext value={state}>{children}</GoodsListContext>
}

/**
 * Outside the component, so that it is the same array at every draw; `useFollow` compares options
 * by identity.
 */
const noCategories: GoodsCategory[] = []
