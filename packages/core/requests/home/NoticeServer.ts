import {KmsHttp} from '../clients'
import type {NoticeItem} from './notices'

type BusinessRecord = Record<string, unknown>

const envelope =
  <Data = unknown>(path: string) =>
  (body?: object) =>
    KmsHttp.post<Data>(path, body)

/** The payload alone, also of a refusal: a caller that needs a record takes an empty one for none. */
const payload =
  <Data = BusinessRecord | null>(path: string) =>
  async (body?: object) =>
    (await KmsHttp.post<Data>(path, body)).data

/** Notices, and the records that they are about. */
class NoticeServer {
  server = KmsHttp

  getPointDetail = payload('/kms/qel.kms.storeplan.read')
  getClientManageDetail = payload('/kms/qel.kms.client.read')
  getClueDetail = payload('/kms/qel.kms.clientclew.read')
  getIntentMoney = payload('/kms/qel.kms.intentmoney.read')
  getBusinessDetail = payload('/kms/qel.kms.businessplan.read')
  getBuildTaskDetail = payload('/kms/qel.kms.buildtask.read')
  getPointApplyDetail = payload('/kms/qel.kms.storeapply.read')

  focus = envelope('/kms/qel.kms.interestuser.save')
  unFocus = envelope('/kms/qel.kms.interestuser.delete')
  getFocusLists = payload<unknown>('/kms/qel.kms.interestuser.find')
  getIsFocused = envelope('/kms/qel.kms.interestuser.flag.find')

  getNotReadLists = envelope<number>('/kms/qel.kms.noticerecord.notread.find')
  getNoticeLists = envelope<NoticeItem[] | null>('/kms/qel.kms.noticerecord.find')
  /** `data` false: the person may not open the notice. */
  readRecord = envelope<boolean>('/kms/qel.kms.noticerecord.update')

  USER = () => KmsHttp.post('/erp-mdm/qel.erp.usernotice.page', {read: false})
  SUPPLIER = () => KmsHttp.post('/scm/qel.scm.usernotice.page', {read: false})
  USERREAD = envelope('/erp-mdm/qel.erp.usernotice.read')
  SUPPLIERREAD = envelope('/scm/qel.scm.usernotice.read')
}

export const noticeServer = new NoticeServer()
