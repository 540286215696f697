import type {AccountRecord, OwnAccounts} from '@tamo/core/requests/endpoints'
import {whileLocked} from '@tamo/core/session'
import {authModel} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {hostStore, useHomeStore, useRefreshStore} from '@tamo/core/stores'

/** What remote applications store for one account. */
const accountKeys = [
  'PointPlanAdd',
  'BusinessDistrictAdd',
  'NewStockAdjustOrderAdd',
  'kmsOrgListKey',
  'CLUE_FILTER_BUSINESS',
  'CLUE_FILTER_POOL',
  'CLIENT_FILTER_POOL',
  'QUICK_SEARCH_KEYWORD',
]

/** The home comes last, so that its screens find nothing of the old account. */
const beginAfresh = () =>
  whileLocked(async () => {
    hostStore.getState().setStoreList([])
    await Promise.all([
      jsonStorage.setItem('currentSelectedStore', null),
      ...accountKeys.map(jsonStorage.removeItem),
    ]).catch(error => console.warn('what the old account stored was not removed', error))
    useHomeStore.getState().setHomeTabIndex(0)
    useRefreshStore.getState().setHomeRefresh()
  })

/** Nothing is touched unless the other account is signed in. */
export const switchAccount = (record: AccountRecord, {auth_ticket, grant_type}: OwnAccounts) =>
  authModel.accountChange({...record, auth_ticket, grant_type}, beginAfresh)
