import {personal} from '@tamo/core/session'
import {reduceTotal} from '@tamo/core/utilities'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'
import {setters} from './setters'

type Item = Record<string, unknown>
type FilterOption = {label: string; value: string | number; active: boolean}

const copied = (options: FilterOption[]) => options.map(option => ({...option}))

/** The first option is "no restriction", which is chosen at first. */
const options = (...entries: [label: string, value: string | number][]): FilterOption[] =>
  [['不限', ''] as const, ...entries].map(([label, value], index) => ({label, value, active: index === 0}))

const freshOptions = () => ({
  OperatingTechniques: options(['直营', 0], ['加盟', 1]),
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

const fields = {
  total: 0,
  pageNum: 0,
  LabelList: [] as Item[],
  AreaList: [] as Item[],
  preParams: {} as Item,
  list: [] as Item[],
  chooseMode: null as unknown,
  catalogId: '' as string | number,
  totalMoney: 0,
}

const others = {
  keyword: '',
  opening_status: false,
  selectParams: {} as Item,
  all: false,
  addList: [] as Item[],
  detailItem: {} as Item,
}

const active = (list: FilterOption[]) => list.filter(option => option.active).map(option => option.value)
const same = (id: unknown, other: unknown) => id !== undefined && id !== null && id === other

/** Store list with its filters, and the goods picked for the stores. */
export const useStoreFilterStore = personal(
  create(
    combine({...fields, ...others, ...freshOptions()}, (set, get) => ({
      ...setters(fields, set),
      setOperatingTechniques: (list: FilterOption[]) => set({OperatingTechniques: copied(list)}),
      setStates: (list: FilterOption[]) => set({states: copied(list)}),
      setDataList: (list: FilterOption[]) => set({DataList: copied(list)}),
      setOpeningStatus: (opening_status: boolean) => set({opening_status}),
      setParams: (selectParams: Item) => set({selectParams}),
      setAllCheck: (all: boolean) => set({all}),
      setAddList: (list: Item[], useUnit?: boolean) =>
        set({addList: useUnit ? list.map(item => ({...item, useUnit: true})) : list}),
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
      computeTotal(item: Item) {
        const {quantity, money} = item
        set(({addList}) => {
          const place = addList.findIndex(
            ({id, item_id}) => same(id, item.id) || same(item_id, item.id) || same(item_id, item.item_id),
          )
          const lines =
            place < 0
              ? [...addList, item]
              : addList.map((line, index) => (index === place ? {...line, quantity, money} : line))
          const totals = reduceTotal(lines)
          return {addList: lines, total: totals.num, totalMoney: totals.money}
        })
      },

      resetModel: () =>
        set({
          total: 0,
          all: false,
          pageNum: 0,
          catalogId: '',
          addList: [],
          LabelList: [],
          AreaList: [],
          ...freshOptions(),
        }),
    })),
  ),
)
