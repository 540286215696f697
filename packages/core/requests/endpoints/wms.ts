import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getWMSWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/wms/qel.wms.waithandle.find')
export const getErpDepartWaitHandle = endpoint<object[] | null>(ErpHttp, '/wms/qel.wms.departurecenter.store.find')

export type Storehouse = {id: number | string; name?: string; status?: boolean; default_flag?: boolean}

export const getWmsHouseAll = endpoint<Storehouse[] | null>(ErpHttp, '/wms/qel.wms.storehouse.find')
