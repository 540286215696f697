/*
 * Holds the filter of a stock query: the lists that a person picks from, and selectParams, the
 * query itself. A list setter changes its list alone; selectParams changes when it is set directly
 * or when a reset rebuilds it. The start function reads the opening state from the session and is
 * also handed to personal, so that another person begins with their own store. The resets differ
 * in how much of the lists and the query they keep.
 */
import {authModel, personal} from '@tamo/core/session'
import {setters} from '@tamo/core/stores'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'

type Item = Record<string, unknown>
type Option = {label: string; value: string; active: boolean}

const unitNames = {
  BASIC: '基本单位',
  STOCK: '库存单位',
  PURCHASE: '采购单位',
  WHOLESALE: '批发单位',
  DELIVERY: '配送单位',
}
const units = (): Option[] =>
  Object.entries(unitNames).map(([value, label]) => ({label, value, active: value === 'BASIC'}))

/**
 * Chooses by position, while the resets that call it set unit_type to BASIC by name. The two agree
 * as long as BASIC stands first in the list, as it does in unitNames.
 */
const firstChosen = (list: Option[]) => list.map((unit, index) => ({...unit, active: index === 0}))

/**
 * The value is the index, so the order of the titles matters: 0 is 负库存, 1 is 零库存, 2 is 正库存. Each
 * call makes new objects, which no two states share.
 */
const stockLevels = () => ['负库存', '零库存', '正库存'].map((title, value) => ({title, value, active: false}))

const ownStores = () => {
  const {store} = authModel.state.userInfos
  return store ? [{...store, label: store.store_name, value: store.id, active: true}] : []
}

/** The least that the query is narrowed to: the person's own store. */
const ownParams = () => {
  const {store} = authModel.state.userInfos
  return {
    store_ids: store ? [store.id] : null,
    item_category_ids: [] as unknown[],
    storehouse_ids: [] as unknown[],
    unit_type: 'BASIC',
  }
}

const fields = {isCenter: false, isEmpty: false, filter_stock_array: stockLevels()}

/** What each person begins with. */
function start() {
  const {user_type, supplier} = authModel.state.userInfos
  const supplier_ids = user_type === 'SUPPLIER' && supplier ? [supplier.id] : null
  return {
    ...fields,
    filter_stock_array: stockLevels(),
    selectParams: {...ownParams(), supplier_ids} as Item,
    unitList: units(),
    storeList: ownStores() as Item[],
    categoryList: [] as Item[],
    storehouseList: [] as Item[],
  }
}

/** Which stock a query covers: stores, warehouses, categories, units and levels. */
export const useStockQueryFilterStore = personal(
  create(
    combine(start(), (set, get) => ({
      ...setters(fields, set),
      setSelectParams: (selectParams: Item) => set({selectParams}),
      // A copy, so that a list which the caller changed in place still counts as new for those who
      // select it.
      setUnitList: (list: Option[]) => set({unitList: [...list]}),
      setCategoryList: (list: Item[]) => set({categoryList: [...list]}),
      setStoreList: (list: Item[]) => set({storeList: [...list]}),
      setStorehouseList: (list: Item[]) => set({storehouseList: [...list]}),
      reSetFilter_stock_array: () => set({filter_stock_array: stockLevels()}),

      resetUnit: (keyword?: string) =>
        set({
          unitList: firstChosen(get().unitList),
          selectParams: {...get().selectParams, unit_type: 'BASIC', keyword},
        }),

      /** Keeps the categories, unless the first one stands for all, and the unit. */
      resetStoreAndStorehouse() {
        const {categoryList, unitList} = get()
        const item_category_ids = categoryList[0]?.id === 0 ? [] : categoryList.map(({id}) => id)
        const unit_type = unitList.find(({active}) => active)?.value
        // The kept values come after ownParams because the later key wins: a chosen STOCK replaces
        // its BASIC.
        set({storehouseList: [], selectParams: {...ownParams(), item_category_ids, unit_type}})
      },

      resetStore: () =>
        set({
          unitList: firstChosen(get().unitList),
          storeList: ownStores(),
          categoryList: [],
          storehouseList: [],
          filter_stock_array: stockLevels(),
          selectParams: ownParams(),
        }),
    })),
  ),
  start,
)
