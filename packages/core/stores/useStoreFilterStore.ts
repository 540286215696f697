/*
 * Holds the filters of a store list together with a cart of goods. Setters write the filters,
 * `getParams` turns them into request parameters on demand, and `computeTotal` works on the cart
 * alone. Starting values come from functions, so that a new start or a reset gets lists of its
 * own.
 */
import {personal} from '@tamo/core/session'
import type {GivenList, GivenRecord, GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {recordsIn} from '../utilities/fromOutside'
import {copying, emptyCart, type GivenLine, type GoodsCartLine, linesIn, linesOf, takeIn} from './cart'
import {combine} from './combine'
import {active, type GivenOption, managementTypes, options, optionsIn} from './filterOptions'
import {setters} from './setters'

/**
 * The spread gives the store its own option objects, so a caller that later changes a flag on its
 * own doesn't alter the filter.
 */
const copied = (options: GivenList<GivenOption>) => optionsIn(options).map(option => ({...option}))

const copyPicked = copying('quantity', 'money')

/**
 * Built anew on each call: a reset must not bring back option objects that were changed meanwhile.
 */
const freshOptions = () => ({
  OperatingTechniques: managementTypes(),
  states: options(
    ['待交付', 'TO_BE_DELIVERED'],
    ['营建中', 'BUILDING'],
    ['待营业', 'TO_BE_OPENED'],
    ['营业中', 'OPENED'],
    ['已闭店', 'CLOSED'],
    ['已取消', 'CANCELLED'],
    ['待停业', 'TO_BE_CLOSED'],
  ),
  DataList: options(['本月', 'THIS_MONTH'], ['上月', 'LAST_MONTH'], ['近两月', 'LAST_TWO_MONTHS']),
})

const fields = () => ({
  total: 0,
  pageNum: 0,
  LabelList: [] as GivenRecord[],
  AreaList: [] as GivenRecord[],
  preParams: {} as GivenRecord,
  list: [] as GivenRecord[],
  chooseMode: null as GivenValue,
  catalogId: '' as string | number,
  totalMoney: 0,
})

/**
 * `personal` receives this function itself, not a finished state.
 */
const start = () => ({
  ...fields(),
  ...freshOptions(),
  keyword: '',
  opening_status: false,
  selectParams: {} as GivenRecord,
  all: false,
  addList: [] as GoodsCartLine[],
  detailItem: {} as GivenRecord,
})

/** Store list with its filters, and the goods picked for the stores. */
export const useStoreFilterStore = personal(
  create(
    combine(start(), (set, get) => ({
      ...setters(fields(), set),
      // Stands after the `setters` spread, so it wins over a setter of the same name from there.
      setLabelList: (list: GivenList<GivenRecord>) => set({LabelList: recordsIn(list)}),
      setAreaList: (list: GivenList<GivenRecord>) => set({AreaList: recordsIn(list)}),
      setOperatingTechniques: (list: GivenList<GivenOption>) => set({OperatingTechniques: copied(list)}),
      setStates: (list: GivenList<GivenOption>) => set({states: copied(list)}),
      setDataList: (list: GivenList<GivenOption>) => set({DataList: copied(list)}),
      setOpeningStatus: (opening_status: boolean) => set({opening_status}),
      setParams: (selectParams: GivenRecord | null) => set({selectParams: selectParams ?? {}}),
      setAllCheck: (all: boolean) => set({all}),
      setAddList: (list?: GivenList<GivenLine>, useUnit?: boolean) => set({addList: linesOf(list, useUnit)}),
      setDetail: (detailItem: GivenRecord | null) => set({detailItem: detailItem ?? {}}),

      /** What the request for the store list asks for. */
      getParams() {
        // With two states active, both go out as a list; with none, an empty text goes out instead
        // of an empty list. Technique and period send only their first active entry, even when
        // more are active.
        const {states, LabelList, AreaList, OperatingTechniques, DataList} = get()
        const chosenStates = active(states)
        return {
          states: chosenStates[0] ? chosenStates : '',
          store_label_ids: LabelList.map(label => label.id),
          store_area_ids: AreaList.map(area => area.id),
          management_type: active(OperatingTechniques)[0] ?? '',
          opening_time_type: active(DataList)[0] ?? '',
        }
      },

      /** Takes goods with a new quantity and money into the picked list, and sums it. */
      computeTotal: (line: GivenLine) => set(({addList}) => takeIn(addList, linesIn([line]), copyPicked).cart),

      // Leaves `keyword`, `opening_status` and `selectParams` out of its own list of resets.
      resetModel: () =>
        set({
          ...emptyCart(),
          all: false,
          pageNum: 0,
          catalogId: '',
          LabelList: [],
          AreaList: [],
          ...freshOptions(),
        }),
    })),
  ),
  start,
)
