import {isTraceCode, readTraceCode} from './trace'

type Id = number | string

/** What a camera has read. Only a trace code has `data`. */
export type ScanResult = {code?: string; item_id?: Id; data?: {item_id?: Id; store_id?: Id}}

/** "empty": a trace code that names no goods. "unreadable": one that can't be deciphered. */
export function readScan(text: string): ScanResult | 'empty' | 'unreadable' {
  if (!isTraceCode(text)) return {code: text}
  const payload = readTraceCode(text)
  if (!payload) return 'unreadable'
  const {barCode, id, storeId} = payload
  if (barCode) return {code: barCode, data: {store_id: storeId}}
  return id ? {item_id: id, data: {item_id: id, store_id: storeId}} : 'empty'
}
