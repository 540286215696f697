import {ErpHttp} from '../clients'
import type {RequestOptions} from '../types'

/** One piece of work that waits for the person, as its business system tells it. */
export type WaitHandle = {
  name?: string
  memo?: string
  wait_handle_desc?: string
  count?: number | null
  /** Parameters for the screen that it leads to. */
  condition?: Record<string, unknown>
  state?: unknown
  business_id?: number | string
  id?: number | string
  year_month?: string
}

export type EngineeringWaitHandle = {id: number | string; title: string; content: string; business_id?: number | string}

const call =
  <Data = unknown>(path: string, options?: RequestOptions) =>
  (body?: object) =>
    ErpHttp.post<Data>(path, body, options)

export const getSwipers = call('/erp/qel.erp.app.loopimage.find')

/** Route names of the applications that the person keeps at hand. */
export const getAccessApps = call<string[] | null>('/erp/qel.erp.app.bookmark.find')
export const addAccessApps = call('/erp/qel.erp.app.bookmark.batchsave')
export const deleteAccessApps = call('/erp/qel.erp.app.bookmark.batchdelete')

export const getKMSWaitHandle = call('/kms/qel.kms.join.waithandle.find')
export const getWMSWaitHandle = call<WaitHandle[] | null>('/wms/qel.wms.waithandle.find')
export const getErpDepartWaitHandle = call('/wms/qel.wms.departurecenter.store.find')
export const getErpWaitHandle = call<WaitHandle[] | null>('/erp/qel.erp.homepage.waithandle.app.find')
export const getScmWaitHandle = call<WaitHandle[] | null>('/scm/qel.scm.homepage.waithandle.find', {timeout: 20_000})
export const getFsmsWaitHandle = call<WaitHandle[] | null>('/fsms/qel.fsms.storefilemanage.reminder')
export const getWorkOrderList = call<{count?: number} | null>('/ems/qel.ems.maintenanceorder.count')
export const getEmsWaitHandle = call<{list?: EngineeringWaitHandle[]} | null>('/ems/qel.ems.waithandle.web.find')
/** `data` false: the person has no right to the entry. */
export const updateEmsWaitHandle = call<boolean>('/ems/qel.ems.waithandle.update')
export const getShopPatrolTask = call<WaitHandle | null>('/sms/qel.sms.taskitem.appwait.count')
export const getHrsWaitHandle = call<WaitHandle[] | null>('/hrs/qel.hrs.monthreport.appwait.count')
export const getHrsPerformanceTarget = call<WaitHandle[] | null>(
  '/hrs/qel.hrs.performance.activity.target.appwait.count',
)
