import type {GivenValue} from '@tamo/theme/entries'
import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

/** Modules of the home page as they were stored, by whatever version of the app. */
type StoredModules = {data?: unknown[]}

/** The modules that one account has arranged, and the version of the position's layout they were chosen from. */
export type AccountDiyData = StoredModules & {
  version?: number | string
  themeName?: string
  [kept: string]: GivenValue
}

/** The layout of a position: its default, and the modules that it offers. */
export type PageDiyRecord = {
  value?: {default?: StoredModules; self?: StoredModules}
  row_version?: number | string
}

/** The home layout of a position. */
export const getPagediy = endpoint<PageDiyRecord | null, {position_id?: number | string | null}>(
  ErpHttp,
  '/mdm/page.diy.read',
)

/** The home layout that the signed-in account has saved. */
export const getAccountPagediy = endpoint<{value?: AccountDiyData | null} | null>(
  ErpHttp,
  '/mdm/account.page.diy.read',
  {isHiddenMsg: true},
)
export const getAccountPageUpdate = endpoint<unknown, {value: AccountDiyData}>(ErpHttp, '/mdm/account.page.diy.update')
