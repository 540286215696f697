import {withSuffix} from './kinds'

// By way of percent escapes, as not every phone's script engine has a TextDecoder. What is no UTF-8 throws.
const toBytes = (text: string) =>
  encodeURIComponent(text).replace(/%(..)/g, (_, hex) => String.fromCharCode(Number.parseInt(hex, 16)))
const fromBytes = (bytes: string) =>
  decodeURIComponent(Array.from(bytes, byte => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''))

/** The name with its base in Base64 for addresses. `mime` gives a suffix to a name that has none. */
export function encodeFileName(name: string, mime?: string | null) {
  const whole = withSuffix(name, mime)
  const dot = whole.lastIndexOf('.')
  try {
    const base = btoa(toBytes(whole.slice(0, dot)))
    return base.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '') + whole.slice(dot)
  } catch {
    return `file_${Date.now()}${whole.slice(dot)}`
  }
}

function decoded(name: string | undefined) {
  try {
    const [, base, suffix] = /^([\w-]+)(\.[^.]*)$/.exec(name ?? '') ?? []
    if (!base) return undefined
    const padded = base.padEnd(Math.ceil(base.length / 4) * 4, '=')
    return fromBytes(atob(padded.replaceAll('-', '+').replaceAll('_', '/'))) + suffix
  } catch {
    return undefined
  }
}

export const isEncodedFileName = (name?: string) => decoded(name) !== undefined

/** A name that was never encoded stays. */
export const decodeFileName = <Name extends string | undefined>(name: Name) => decoded(name) ?? name
