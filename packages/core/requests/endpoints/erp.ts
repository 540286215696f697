import {DeviceHttp, ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {Certification, CertificationLink} from './tms'
import type {WaitHandle} from './types'

export const getSwipers = endpoint(ErpHttp, '/erp/qel.erp.app.loopimage.find')
/** Route names of the applications that the person keeps at hand. */
export const getAccessApps = endpoint<string[] | null>(ErpHttp, '/erp/qel.erp.app.bookmark.find')
export const addAccessApps = endpoint(ErpHttp, '/erp/qel.erp.app.bookmark.batchsave')
export const deleteAccessApps = endpoint(ErpHttp, '/erp/qel.erp.app.bookmark.batchdelete')
export const getErpWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/erp/qel.erp.homepage.waithandle.app.find')
export const getAppTodo = endpoint(ErpHttp, '/erp/qel.erp.apptodo.find')
export const certifySupplier = endpoint<CertificationLink, Certification>(ErpHttp, '/erp/qel.erp.sign.certification', {
  zeroAsText: true,
})

/** How many goods of a store are near their expiry date. */
export const checkExpiryWarning = endpoint<{num?: number; prompt?: boolean} | null, {store_id?: number | string}>(
  ErpHttp,
  '/erp-stock/qel.erp.server.stockdatechecklog.userquery.check',
  // It only reads, though its path is like those that write.
  {hideLoading: true, zeroAsText: true},
)

/** Whether an activity runs, and the picture of its banner. */
export const getActivityEntrance = endpoint<{is_work?: boolean; url?: string} | null>(
  DeviceHttp,
  '/erp/qel.erp.prepare.appentrance',
)
