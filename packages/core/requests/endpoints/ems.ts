import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {EngineeringWaitHandle} from './types'

export const getWorkOrderList = endpoint<{count?: number} | null>(ErpHttp, '/ems/qel.ems.maintenanceorder.count')
export const getEmsWaitHandle = endpoint<{list?: EngineeringWaitHandle[]} | null>(
  ErpHttp,
  '/ems/qel.ems.waithandle.web.find',
)
/** `data` false: the person has no right to the entry. */
export const updateEmsWaitHandle = endpoint<boolean>(ErpHttp, '/ems/qel.ems.waithandle.update')
