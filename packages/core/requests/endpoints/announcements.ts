import type {UserProfile} from '@tamo/core/session'
import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {Id} from './types'

/** One announcement of the head office, as the list tells it. */
export type UserNoticeItem = {
  id?: Id
  company_id?: Id
  title?: string
  type?: string
  /** 0: pinned. */
  level?: number
  read?: boolean
  force_remind?: unknown
  must_read_remind?: unknown
  create_time?: string
}

export type UserNoticeDetail = UserNoticeItem & {
  /** A fragment of HTML. */
  content?: string
  files?: {url?: string; name?: string}[] | null
  create_business_dept?: string
}

const callsOf = (sys: string) => ({
  page: endpoint<{content?: UserNoticeItem[] | null} | null>(ErpHttp, `/${sys}/qel.${sys}.usernotice.page`),
  read: endpoint<UserNoticeDetail | null>(ErpHttp, `/${sys}/qel.${sys}.usernotice.read`),
})
const [erp, scm] = ['erp', 'scm'].map(callsOf)

/** Suppliers get their announcements from another system than everybody else. */
export const announcementsFor = ({supplier}: UserProfile) => (supplier ? scm : erp)
