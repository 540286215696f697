import type {StoreRecord} from '@tamo/core/session'
import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

const fields = {storeList: [] as StoreRecord[]}

/** Choice of the store switcher in the page header. */
export const useStoreListStore = personal(create(combine(fields, set => setters(fields, set))))
