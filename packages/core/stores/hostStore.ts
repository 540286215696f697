import type {StoreRecord} from '@tamo/core/session'
import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {publish} from './registry'
import {setters} from './setters'

const fields = {
  /** Stores that the person's queries cover at the moment. */
  storeList: [] as StoreRecord[],
  /** Stores that the person may choose among. */
  allStoreList: [] as StoreRecord[],
}

export const hostStore = publish(
  'hostStore',
  personal(create(combine(fields, set => ({...setters(fields, set), resetModel: () => set({storeList: []})})))),
)
