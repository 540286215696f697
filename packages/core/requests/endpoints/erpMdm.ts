import type {Authority, StoreRecord, UserProfile} from '@tamo/core/session'
import {DeviceHttp, ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {PageResult} from '../pages'

export const accountLogin = endpoint<UserProfile | null>(DeviceHttp, '/erp-mdm/qel.erp.user.account.app.login')

/** Nobody is signed in yet: the account is proven by the token of its refused sign-in. */
type RefusedSignIn = {account: string; company_id: number | string; tel: string; AccessToken?: string}

export const sendChangePwdCode = endpoint<unknown, RefusedSignIn & {source: 'APP'}>(
  ErpHttp,
  '/erp-mdm/qel.erp.user.changepwdtelcode.send',
)

export const resetPwd = endpoint<
  unknown,
  RefusedSignIn & {code: string; pwd: string; confirm_pwd: string; reset_tel: boolean}
>(ErpHttp, '/erp-mdm/qel.erp.user.pwd.reset')

/** Renews the tokens of the profile, which are not those of the identity service. */
export const renewSignIn = endpoint<
  {access_token: string; refresh_token?: string; authorities?: Authority[]} | null,
  {refresh_token: string; company_id: number | string}
>(ErpHttp, '/erp-mdm/qel.erp.user.token.refresh', {timeout: 30_000})

/** The stores whose name or code holds `keyword`. */
export const getNewStore = endpoint<PageResult<StoreRecord & {store_code?: string}>>(
  ErpHttp,
  '/erp-mdm/qel.erp.store.short.page',
)

/** The stores that the person may switch to. */
export const findSwitchableStores = endpoint<PageResult<StoreRecord>>(ErpHttp, '/erp-mdm/qel.erp.user.switchstore.page')
/** Answers with the whole profile in the other store. */
export const switchUserStore = endpoint<UserProfile | null, Pick<StoreRecord, 'id'>>(
  ErpHttp,
  '/erp-mdm/qel.erp.user.store.switch',
  {timeout: 30_000},
)

type NoticeStatus = {request_order_notice_state: boolean}

/** Whether the person is told of replenishment deliveries. */
export const readNoticeStatus = endpoint<NoticeStatus | null, Pick<UserProfile, 'id'>>(
  ErpHttp,
  '/erp-mdm/qel.erp.user.notice.status.read',
  {timeout: 10_000},
)
export const updateNoticeStatus = endpoint<unknown, Pick<UserProfile, 'id'> & NoticeStatus>(
  ErpHttp,
  '/erp-mdm/qel.erp.user.notice.status.update',
)

export const findStoreAreas = endpoint<{id: number; name: string}[]>(ErpHttp, '/erp-mdm/qel.erp.storearea.find')
export const findStoreLabels = endpoint<{id: number; name: string}[]>(ErpHttp, '/erp-mdm/qel.erp.storelabel.find')
