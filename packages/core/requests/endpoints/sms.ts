import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getShopPatrolTask = endpoint<WaitHandle | null>(ErpHttp, '/sms/qel.sms.taskitem.appwait.count')
