export {DeviceHttp, ErpHttp, ErpHttpForm, KmsHttp, TAMOHttp} from './clients'
export {machineType} from './headers'
export {configTime, msgMap} from './rules'
export type {ApiEnvelope, RequestOptions} from './types'
