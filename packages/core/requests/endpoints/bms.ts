import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

/** Keeps a value for the next time, on any phone. */
export const saveCommonCache = endpoint<unknown, {cache_key: string; cache_value: string}>(
  ErpHttp,
  '/bms/bms.common.cache.save',
)

type Merchant = {store_id?: number | string; merchants_type: number | ''}

export const countMonthBills = endpoint<number | null, Merchant>(ErpHttp, '/bms/bms.monthbill.app.count')

/** Whether the merchant has yet to be certified with the payment services. */
export const checkPaymentNotice = endpoint<unknown, Merchant>(ErpHttp, '/bms/bms.capital.notice.window')
export const updatePaymentNotice = endpoint<unknown, Merchant & {notice_window: 0}>(
  ErpHttp,
  '/bms/bms.capital.window.update',
)
