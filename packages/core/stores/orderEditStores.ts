import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

type Item = Record<string, unknown>

const fields = {
  status: 'INIT',
  memo: '',
  details: [] as Item[],
  storeDetail: {} as Item,
  isEditIndex: false as boolean | number,
  newGoodList: [] as Item[],
}

const start = {...fields, keyword: '', changeItem: {} as Item}

const createOrderEditStore = () =>
  personal(
    create(
      combine(start, (set, _, api) => ({
        ...setters(fields, set),
        setKeyWord: (keyword: string) => set({keyword}),
        addGood: (item: Item) => set(({details}) => ({details: [item, ...details]})),
        /** Notes one change; without a key all of them are forgotten. */
        setChangeItem: (key?: string, value?: unknown) =>
          set(({changeItem}) => ({changeItem: key ? {...changeItem, [key]: value} : {}})),
        resetModel: () => set(api.getInitialState()),
      })),
    ),
  )

/** An order that is being written. */
export const useOrderEditStore = createOrderEditStore()

/** Goods that are being edited, apart from any order. */
export const useGoodsEditStore = createOrderEditStore()
