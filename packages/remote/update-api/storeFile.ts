import {parseJson} from '@tamo/core/requests/json'

// The store's files are written by hand, so their types are hopes.
export const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)

/** The record in a file of the store, if it holds one and not the envelope of a gateway. */
export function readStoreFile(text: string): object | undefined {
  // The only fractions in these files are versions without quotes, and 1.10 is not 1.1.
  const quoted = text.replaceAll(/"(?:[^"\\]|\\.)*"|(\d+\.[\d.]+)/g, (token, version) =>
    version ? `"${version}"` : token,
  )
  try {
    const content = parseJson(quoted)
    return isRecord(content) && !('code' in content) ? content : undefined
  } catch {
    return undefined
  }
}
