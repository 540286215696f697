export {getObj} from './getObj'
export {handleCode} from './handleCode'
export {readScan, type ScanResult} from './readScan'
export {IV_KEY, readTraceCode, SECRECT_SALT, TRACE_URL, type TracePayload} from './trace'
