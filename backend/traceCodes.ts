import {cbc} from '@noble/ciphers/aes.js'

export type TraceSettings = {pageUrl: string; key: string; iv: string}

const bytesOf = (text: string) => Uint8Array.from(new TextEncoder().encode(text))

/** The text of a trace code, as the chain prints it on its labels. */
export function traceCodeOf({pageUrl, key, iv}: TraceSettings, payload: object) {
  const cipherText = cbc(bytesOf(key), bytesOf(iv)).encrypt(bytesOf(JSON.stringify(payload)))
  return `${pageUrl}?info=${encodeURIComponent(btoa(String.fromCharCode(...cipherText)))}`
}
