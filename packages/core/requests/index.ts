export {DeviceHttp, ErpHttp, ErpHttpForm, KmsHttp, TAMOHttp} from './clients'
export {machineType} from './headers'
export {configTime, failureText, msgMap} from './rules'
export type {ApiEnvelope, RequestOptions} from './types'
