import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {createSelectors} from './createSelectors'
import {publish} from './registry'
import {setters} from './setters'

const fields = {
  dateType: 'DAY',
  dataList: [] as unknown[],
  storeInList: [] as unknown[],
  storeOutList: [] as unknown[],
  storeList: [] as unknown[],
  houseList: [] as unknown[],
}

/** Delivery margins of the remote applications; the home page counts the stores in it. */
export const deliveryMargins = publish(
  'deliveryMargins',
  createSelectors(
    personal(
      create(
        combine({...fields, dateArr: [] as string[]}, set => ({
          ...setters(fields, set),
          setDayArr: (dateArr: string[]) => set({dateArr}),
          resetModel: () => set({dateType: 'DAY', dateArr: [], dataList: [], storeList: []}),
        })),
      ),
    ),
  ),
)
