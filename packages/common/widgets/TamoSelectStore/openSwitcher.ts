import {rootNavigation} from '@tamo/core/navigation'
import {getNewStore} from '@tamo/core/requests/endpoints'
import type {StoreRecord} from '@tamo/core/session'
import type {StoreSelectParams} from './params'

/** A state of the app that holds the stores which a page is about. */
type Model = {storeList: StoreRecord[]; setStoreList: (stores: StoreRecord[]) => void}

/** Lets the person choose other stores for a switcher in a page header. */
export const openSwitcher = (model: Model, options: Pick<StoreSelectParams, 'isMultiple' | 'postParams'>) =>
  rootNavigation.navigate('ErpSelectStore', {
    backRoute: 'goBack',
    model,
    listName: 'storeList',
    setListName: 'setStoreList',
    postUrl: getNewStore.path,
    ...options,
  } satisfies StoreSelectParams)
