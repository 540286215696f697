import {personal} from '@tamo/core/session'
import type {GivenRecord} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {type Setters, setters} from './setters'

const fields = {
  status: 'INIT',
  memo: '',
  details: [] as GivenRecord[],
  storeDetail: {} as GivenRecord,
  isEditIndex: false as boolean | number,
  newGoodList: [] as GivenRecord[],
}

/** Services write null for no remark. */
type GivenFields = Omit<typeof fields, 'memo'> & {memo: string | null}

const start = {...fields, keyword: '', changeItem: {} as GivenRecord}

const createOrderEditStore = () =>
  personal(
    create(
      combine(start, (set, _, api) => ({
        ...(setters(fields, set) as Setters<GivenFields>),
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
