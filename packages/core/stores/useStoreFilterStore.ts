import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {recordsIn} from '../utilities/fromOutside'
import {copying, emptyCart, type GoodsCartLine, linesOf, takeIn} from './cart'
import {combine} from './combine'
import {active, type FilterOption, managementTypes, options} from './filterOptions'
import {setters} from './setters'

type Item = Record<string, unknown>

const copied = (options: FilterOption[]) => recordsIn(options).map(option => ({...option}))

const copyPicked = copying('quantity', 'money')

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
  LabelList: [] as Item[],
  AreaList: [] as Item[],
  preParams: {} as Item,
  list: [] as Item[],
  chooseMode: null as unknown,
  catalogId: '' as string | number,
  totalMoney: 0,
})

const start = () => ({
  ...fields(),
  ...freshOptions(),
  keyword: '',
  opening_status: false,
  selectParams: {} as Item,
  all: false,
  addList: [] as GoodsCartLine[],
  detailItem: {} as Item,
})

/** Store list with its filters, and the goods picked for the stores. */
export const useStoreFilterStore = personal(
  create(
    combine(start(), (set, get) => ({
      ...setters(fields(), set),
      setLabelList: (list: Item[]) => set({LabelList: recordsIn(list)}),
      setAreaList: (list: Item[]) => set({AreaList: recordsIn(list)}),
      setOperatingTechniques: (list: FilterOption[]) => set({OperatingTechniques: copied(list)}),
      setStates: (list: FilterOption[]) => set({states: copied(list)}),
      setDataList: (list: FilterOption[]) => set({DataList: copied(list)}),
      setOpeningStatus: (opening_status: boolean) => set({opening_status}),
      setParams: (selectParams: Item) => set({selectParams}),
      setAllCheck: (all: boolean) => set({all}),
      setAddList: (list?: GoodsCartLine[] | null, useUnit?: boolean) => set({addList: linesOf(list, useUnit)}),
      setDetail: (detailItem: Item) => set({detailItem}),

      /** What the request for the store list asks for. */
      getParams() {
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
      computeTotal: (line: GoodsCartLine) => set(({addList}) => takeIn(addList, [line], copyPicked).cart),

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
