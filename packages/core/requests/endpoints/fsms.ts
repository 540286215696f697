import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getFsmsWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/fsms/qel.fsms.storefilemanage.reminder')
