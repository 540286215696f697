import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {WaitHandle} from './types'

export const getScmWaitHandle = endpoint<WaitHandle[] | null>(ErpHttp, '/scm/qel.scm.homepage.waithandle.find', {
  timeout: 20_000,
})
