import {ErpHttp, KmsHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getShopPatrolTask = endpoint<WaitHandle | null>(ErpHttp, '/sms/qel.sms.taskitem.appwait.count')

/** `task_type` "REFORM": something has to be put right. */
export type ShopTask = {fid?: number | string; task_type?: string}

/** The open tasks that the store's business depends on. */
export const findUrgentShopTasks = endpoint<{task_list?: ShopTask[] | null} | null>(
  KmsHttp,
  '/sms/qel.sms.taskitem.strong.reminder.list',
)
