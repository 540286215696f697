/*
 * Supplies the start state and the operations from which the cart stores are put together. Picked
 * or confirmed lines are cleaned, run through `takeIn` against the current cart, and written back
 * with totals and `cacheQuantity` in a single `set`, so subscribers never see lines without their
 * totals. The stores pass in the merge rules; everything else is shared. Start values come from
 * functions, so each call yields lists and options that no earlier state holds.
 */
import type {GivenList, GivenRecord, GivenValue} from '@tamo/theme/entries'
import {recordsIn} from '../utilities/fromOutside'
import {
  combinationQuantities,
  confirmedQuantities,
  emptyCart,
  type GivenLine,
  type GoodsCartLine,
  linesIn,
  linesOf,
  type Merge,
  takeIn,
} from './cart'
import {
  active,
  type FilterOption,
  type GivenOption,
  managementTypes,
  openingPeriods,
  optionsIn,
  type PeriodOption,
  upToDate,
} from './filterOptions'
import {setters} from './setters'

/**
 * These fields get plain generated setters. Those added in `cartStart` have handwritten operations
 * where the input must be cleaned or null replaced.
 */
const fields = () => ({
  total: 0,
  pageNum: 0,
  preParams: {} as GivenRecord,
  resetButton: false,
  list: [] as GivenRecord[],
  chooseMode: null as GivenValue,
  catalogId: [] as GivenValue,
  totalMoney: 0,
  detailShow: false,
  itemCount: 0,
  selectCataLog: {} as GivenRecord,
  goodDetailInfo: {} as GivenRecord,
  isActive: false,
  dialogItem: {} as GivenRecord,
  filterParams: 'init' as GivenValue,
})

export const cartStart = () => ({
  ...fields(),
  OperatingTechniques: managementTypes(),
  DataList: openingPeriods(),
  keyword: '',
  LabelList: [] as FilterOption<unknown>[],
  AreaList: [] as GivenRecord[],
  selectParams: {} as GivenRecord,
  all: false,
  addList: [] as GoodsCartLine[],
  detailItem: {} as GivenRecord,
  cacheQuantity: {} as GivenRecord,
})

type CartState = ReturnType<typeof cartStart>

type Setter = (part: Partial<CartState>) => void

/** Takes picked goods in by one update, however many they are. */
export const picking = (set: Setter, get: () => CartState, merge: Merge) => (given: GivenList<GivenLine>) => {
  const lines = linesIn(given)
  const {addList, cacheQuantity} = get()
  const {cart} = takeIn(addList, lines, merge)
  // The sums run over the cart after the intake, so parts picked earlier count too: 2 in the cart
  // and 3 picked now give 5. Entries of other combinations are carried over.
  set({...cart, cacheQuantity: {...cacheQuantity, ...combinationQuantities(cart.addList, lines)}})
}

/** What both carts do; they differ in what a line takes over when its goods are picked or confirmed again. */
export function cartOperations(set: Setter, get: () => CartState, picked: Merge, confirmed: Merge) {
  const pick = picking(set, get, picked)
  return {
    ...setters<ReturnType<typeof fields>>(fields(), set),
    setLabelList: (list: GivenList<GivenOption<unknown>>) => set({LabelList: optionsIn(list)}),
    setAreaList: (list: GivenList<GivenRecord>) => set({AreaList: recordsIn(list)}),
    setOperatingTechniques: (list: GivenList<GivenOption>) => set({OperatingTechniques: optionsIn(list)}),
    setDataList: (list: GivenList<GivenOption<PeriodOption['value']>>) =>
      set({DataList: optionsIn(list).map(upToDate)}),
    setParams: (selectParams: GivenRecord | null) => set({selectParams: selectParams ?? {}}),
    setAllCheck: (all: boolean) => set({all}),
    // Replaces the lines only. `total` and `totalMoney` keep their values until the next picking
    // or confirming, which sums up the whole list.
    setAddList: (list?: GivenList<GivenLine>, useUnit?: boolean) => set({addList: linesOf(list, useUnit)}),
    setDetail: (detailItem: GivenRecord | null) => set({detailItem: detailItem ?? {}}),
    setCacheQuantity: (key: string | number, value: unknown) =>
      set({cacheQuantity: {...get().cacheQuantity, [key]: value}}),

    /** What the store filter asks for. */
    getParams() {
      // `DataList` goes through `upToDate` again on reading, because a remote application can set
      // the state directly, past `setDataList`, with copies whose days are frozen.
      const {LabelList, AreaList, OperatingTechniques, DataList} = get()
      const labels = active(LabelList)
      // With no label active the request carries ''; with only "no restriction" active it carries
      // an empty list, since its '' is filtered out. `??` keeps the 0 of 直营, which `||` would turn
      // into no restriction.
      return {
        store_label_ids: labels.length ? labels.filter(Boolean) : '',
        store_area_ids: AreaList.map(area => area.id),
        management_type: active(OperatingTechniques)[0] ?? '',
        opening_time: active(DataList.map(upToDate))[0] ?? '',
      }
    },

    computeTotal: (line: GivenLine) => pick([line]),

    onConfirm(given?: GivenList<GivenLine>) {
      const lines = linesIn(given)
      // An empty confirmation must stop here, so that it causes no update.
      if (!lines.length) return
      const {addList, cacheQuantity} = get()
      const {cart, places} = takeIn(addList, lines, confirmed)
      // `places` is needed because a line may have been found by its goods id, while quantities
      // are kept under the id of the cart's line: `{item_id: 20}` found in `{id: 2, item_id: 20}`
      // is noted under 2.
      set({...cart, cacheQuantity: {...cacheQuantity, ...confirmedQuantities(cart.addList, places, lines)}})
    },

    // Fields not named here survive, among them `keyword`, `selectParams` and `cacheQuantity`,
    // which the stores clear through `clearCache`.
    resetModel: () =>
      set({
        ...emptyCart(),
        all: false,
        resetButton: false,
        detailItem: {},
        pageNum: 0,
        catalogId: '',
        LabelList: [],
        AreaList: [],
        list: [],
        itemCount: 0,
        selectCataLog: {},
        OperatingTechniques: managementTypes(),
        DataList: openingPeriods(),
        isActive: false,
        dialogItem: {},
      }),
  }
}
