import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getHrsWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/hrs/qel.hrs.monthreport.appwait.count')
export const getHrsPerformanceTarget = endpoint<WaitHandle[] | null>(
  ErpHttp,
  '/hrs/qel.hrs.performance.activity.target.appwait.count',
)
