import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getHrsWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/hrs/qel.hrs.monthreport.appwait.count')
export const getHrsPerformanceTarget = endpoint<WaitHandle[] | null>(
  ErpHttp,
  '/hrs/qel.hrs.performance.activity.target.appwait.count',
)
/** A link that signs the person in to the e-learning service. */
export const getYunXueTangAuthUrl = endpoint<{auth_url?: string} | null>(ErpHttp, '/hrs/qel.hrs.yunxuetang.authurl')
