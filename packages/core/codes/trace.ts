import {cbc} from '@noble/ciphers/aes.js'
import {settings} from '@tamo/core/settings'

/** Address of the trace page: a text that contains it anywhere is a trace code. Empty for a chain without them. */
export const TRACE_URL = settings.traceCode.pageUrl
export const SECRECT_SALT = settings.traceCode.key
export const IV_KEY = settings.traceCode.iv

/** What a trace code says of the goods: the bar code, or the id where the label has none. */
export type TracePayload = {barCode?: string; id?: string | number; storeId?: string | number}

export const isTraceCode = (text: string) => TRACE_URL !== '' && text.includes(TRACE_URL)

function queryOf(text: string) {
  const query = new Map<string, string>()
  for (const piece of text.slice(text.lastIndexOf('?') + 1).split('&')) {
    const [name, ...rest] = piece.split('=')
    if (name) query.set(name, decodeURIComponent(rest.join('=')))
  }
  return query
}

const toBytes = (characters: string) => Uint8Array.from(characters, character => character.charCodeAt(0))

// Not every phone's script engine has a TextDecoder. This way is as strict: bytes that are no UTF-8 throw.
const fromUtf8 = (bytes: Uint8Array) =>
  decodeURIComponent(Array.from(bytes, byte => `%${byte.toString(16).padStart(2, '0')}`).join(''))

/** Nothing when the code can't be deciphered. */
export function readTraceCode(text: string): TracePayload | undefined {
  try {
    const cipherText = toBytes(atob(queryOf(text).get('info') ?? ''))
    const payload = JSON.parse(fromUtf8(cbc(toBytes(SECRECT_SALT), toBytes(IV_KEY)).decrypt(cipherText)))
    return payload && typeof payload === 'object' ? payload : undefined
  } catch {
    return undefined
  }
}
