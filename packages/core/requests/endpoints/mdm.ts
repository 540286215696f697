import type {AccountDiyData, PageDiyRecord} from '@tamo/core/stores'
import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

/** The home layout of a position. */
export const getPagediy = endpoint<PageDiyRecord | null, {position_id?: number | string}>(ErpHttp, '/mdm/page.diy.read')

/** The home layout that the signed-in account has saved. */
export const getAccountPagediy = endpoint<{value?: AccountDiyData | null} | null>(
  ErpHttp,
  '/mdm/account.page.diy.read',
  {isHiddenMsg: true},
)
export const getAccountPageUpdate = endpoint<unknown, {value: AccountDiyData}>(ErpHttp, '/mdm/account.page.diy.update')
