import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

export const getApprovalCount = endpoint<number | null>(ErpHttp, '/oa/qel.oa.approvaltask.count')
