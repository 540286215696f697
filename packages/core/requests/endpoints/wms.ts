import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getWMSWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/wms/qel.wms.waithandle.find')
export const getErpDepartWaitHandle = endpoint(ErpHttp, '/wms/qel.wms.departurecenter.store.find')
