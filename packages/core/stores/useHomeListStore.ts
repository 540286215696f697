import type {StoreRecord} from '@tamo/core/session'
import {personal} from '@tamo/core/session'
import type {GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

const fields = {
  storeList: [] as StoreRecord[],
  departDocumentData: [] as GivenValue[],
  waitHandleList: [] as GivenValue[],
}

/** Lists of the home page that every remote screen receives. */
export const useHomeListStore = personal(create(combine(fields, set => setters(fields, set))))
