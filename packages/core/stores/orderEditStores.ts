import {personal} from '@tamo/core/session'
import type {GivenRecord} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

const fields = {
  status: 'INIT',
  details: [] as GivenRecord[],
  storeDetail: {} as GivenRecord,
  isEditIndex: false as boolean | number,
  newGoodList: [] as GivenRecord[],
}

const start = {...fields, memo: '', keyword: '', changeItem: {} as GivenRecord}

const createOrderEditStore = () =>
  personal(
    create(
      combine(start, (set, _, api) => ({
        ...setters(fields, set),
        setMemo: (memo: string | null) => set({memo: memo ?? ''}),
        setKeyWord: (keyword: string) => set({keyword}),
        addGood: (item: GivenRecord) => set(({details}) => ({details: [item, ...details]})),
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
