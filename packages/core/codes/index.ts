export {getObj} from './getObj'
export {readScan, type ScanResult} from './readScan'
export type {TracePayload} from './trace'

// Only for remote applications.

export {handleCode} from './handleCode'
export {IV_KEY, SECRECT_SALT, TRACE_URL} from './trace'
