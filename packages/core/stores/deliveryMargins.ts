/*
 * Holds the delivery margin filters and lists in one published store. `createSelectors` is
 * outermost and reads the member names once, so a field must be in the start state to get its hook
 * under `use`.
 */
import {personal} from '@tamo/core/session'
import type {GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {createSelectors} from './createSelectors'
import {publish} from './registry'
import {setters} from './setters'

const fields = {
  dateType: 'DAY',
  dataList: [] as GivenValue[],
  storeInList: [] as GivenValue[],
  storeOutList: [] as GivenValue[],
  storeList: [] as GivenValue[],
  houseList: [] as GivenValue[],
}

/** Delivery margins of the remote applications; the home page counts the stores in it. */
export const deliveryMargins = publish(
  'deliveryMargins',
  createSelectors(
    personal(
      create(
        combine({...fields, dateArr: [] as string[]}, set => ({
          ...setters(fields, set),
          // `dateArr` is kept out of `fields` because its setter has another name and turns null
          // into an empty list.
          setDayArr: (dateArr: string[] | null) => set({dateArr: dateArr ?? []}),
          // `storeInList`, `storeOutList` and `houseList` keep their contents.
          resetModel: () => set({dateType: 'DAY', dateArr: [], dataList: [], storeList: []}),
        })),
      ),
    ),
  ),
)
