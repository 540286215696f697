import type {GivenRecord} from '@tamo/theme/entries'
import {ErpHttp, KmsHttp} from '../clients'
import {endpoint, payloadOnly} from '../endpoint'
import type {NoticeItem} from './notices'

/** A caller that needs a record takes an empty one for none. */
const record = (path: string) => payloadOnly(endpoint<Record<string, unknown> | null>(KmsHttp, path))

const unread = (path: string) => endpoint(KmsHttp, path, {body: () => ({read: false})})

/** Notices, and the records that they are about. */
class NoticeServer {
  server = KmsHttp

  getPointDetail = record('/kms/qel.kms.storeplan.read')
  getClientManageDetail = record('/kms/qel.kms.client.read')
  getClueDetail = record('/kms/qel.kms.clientclew.read')
  getIntentMoney = record('/kms/qel.kms.intentmoney.read')
  getBusinessDetail = record('/kms/qel.kms.businessplan.read')
  getBuildTaskDetail = record('/kms/qel.kms.buildtask.read')
  getPointApplyDetail = record('/kms/qel.kms.storeapply.read')

  focus = endpoint(KmsHttp, '/kms/qel.kms.interestuser.save')
  unFocus = endpoint(KmsHttp, '/kms/qel.kms.interestuser.delete')
  getFocusLists = payloadOnly(endpoint(KmsHttp, '/kms/qel.kms.interestuser.find'))
  getIsFocused = endpoint(KmsHttp, '/kms/qel.kms.interestuser.flag.find')

  getNotReadLists = endpoint<number>(KmsHttp, '/kms/qel.kms.noticerecord.notread.find')
  getNoticeLists = endpoint<NoticeItem[] | null>(KmsHttp, '/kms/qel.kms.noticerecord.find')
  /** `data` false: the person may not open the notice. */
  readRecord = endpoint<boolean>(KmsHttp, '/kms/qel.kms.noticerecord.update')

  USER = unread('/erp-mdm/qel.erp.usernotice.page')
  SUPPLIER = unread('/scm/qel.scm.usernotice.page')
  USERREAD = endpoint(KmsHttp, '/erp-mdm/qel.erp.usernotice.read')
  SUPPLIERREAD = endpoint(KmsHttp, '/scm/qel.scm.usernotice.read')
}

export const noticeServer = new NoticeServer()

export const getKMSWaitHandle = endpoint(ErpHttp, '/kms/qel.kms.join.waithandle.find')

/** The counts are of the documents that a franchisee has yet to sign. */
export type ContractState = {sign?: boolean; empower_count?: number | string; declaration_count?: number | string}

export const checkContractState = endpoint<ContractState | null, {phone: string}>(
  ErpHttp,
  '/kms/qel.kms.clientcontractstate.check',
  // The answer counts whenever it comes, and nobody waits for it.
  {timeout: 100_000_000_000, hideLoading: true},
)

/** Filters that a person has saved under a name; `acquiesce` marks the one that applies by itself. */
export type QueryTemplate = {id: number | string; name: string; acquiesce?: boolean}

export const queryTemplateApi = {
  getFlagList: endpoint<QueryTemplate[]>(ErpHttp, '/kms/qel.kms.querytemplate.find'),
  getFlagRead: endpoint<GivenRecord>(ErpHttp, '/kms/qel.kms.querytemplate.read'),
  saveFlag: endpoint(ErpHttp, '/kms/qel.kms.querytemplate.save'),
  delFlag: endpoint(ErpHttp, '/kms/qel.kms.querytemplate.delete'),
  updateFlag: endpoint(ErpHttp, '/kms/qel.kms.querytemplate.update'),
}
