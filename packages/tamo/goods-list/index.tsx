/*
 * Puts the goods browser together from its provider and its layout, and exports the pieces for
 * other arrangements. The request properties go to the provider, everything else to the layout,
 * and the two meet only through the context. A piece used alone therefore needs the provider
 * around it.
 */
import type {ReactNode} from 'react'
import {Entrance, type EntranceProps} from './Entrance'
import {type GoodsPageRequest, type GoodsRequests, TamoGoodsListProvider} from './TamoGoodsListProvider'

// The browser and its pieces, which applications also put together by themselves.
export {DropdownPopup} from '../dropdown/DropdownPopup'
export {CategoryLevelTwo} from './CategoryLevelTwo'
export {GoodsListContext} from './context'
export {Entrance} from './Entrance'
export {GoodsList, ProductItem} from './GoodsList'
export {SideBar} from './SideBar'
export {Sort} from './Sort'
export {TamoGoodsListProvider} from './TamoGoodsListProvider'

/** The body of a screen on which goods are chosen by category. It fills its parent. */
export function TamoGoodsList<Item, ProductParams = object, CategoryParams = object>(
  props: GoodsRequests<Item, ProductParams, CategoryParams, GoodsPageRequest & ProductParams> & EntranceProps<Item>,
): ReactNode
export function TamoGoodsList<Item, ProductParams = object, CategoryParams = object>(
  props: GoodsRequests<Item, ProductParams, CategoryParams> & EntranceProps<Item>,
): ReactNode
export function TamoGoodsList<Item, ProductParams = object, CategoryParams = object>({
  categoryRequest,
  categoryParams,
  productRequest,
  productParams,
  pageSize,
  ...layout
}: GoodsRequests<Item, ProductParams, CategoryParams> & EntranceProps<Item>) {
  // Properties that the caller left out arrive as undefined, for which the provider's own defaults
  // step in, such as a page size of 10.
  return (
    <TamoGoodsListProvider {...{categoryRequest, categoryParams, productRequest, productParams, pageSize}}>
      <Entrance {...layout} />
    </TamoGoodsListProvider>
  )
}
TamoGoodsList.displayName = 'TamoGoodsList'
