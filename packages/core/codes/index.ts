export {getObj} from './getObj'
export {handleCode} from './handleCode'
export {IV_KEY, isTraceCode, readTraceCode, SECRECT_SALT, TRACE_URL, type TracePayload} from './trace'
