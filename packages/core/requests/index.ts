export {ErpHttp} from './clients'
export {ask, type Source} from './endpoint'
export {dataOf, expiredText, Failure, failureOf, failureText, statusOf, tellOnce} from './failures'
export {accessHeaders, phoneFacts} from './headers'
export {http, noReply} from './http'
export * from './pages'
export {reloadLists} from './reloadLists'
export {tokensOf} from './renewal'
export {presentAsker, shared} from './shared'
export type {ApiEnvelope, RequestOptions, SortOrder} from './types'
export {type Load, useLoad} from './useLoad'
export {type Pages, usePages} from './usePages'
export {useSend} from './useSend'

// Only for remote applications.

export {DeviceHttp, ErpHttpForm, KmsHttp, TAMOHttp} from './clients'
export {msgMap} from './failures'
export {configTime} from './rules'
