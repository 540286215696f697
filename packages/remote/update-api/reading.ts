import {failureText} from '@tamo/core/requests'
import type {AxiosError} from 'axios'

// The store's files are written by hand, so their types are hopes.
export const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)

/** The record in a file of the store, if it holds one and not the envelope of a gateway. */
export function readStoreFile(text: string): object | undefined {
  // The only fractions in these files are versions without quotes, and 1.10 is not 1.1.
  const quoted = text.replaceAll(/"(?:[^"\\]|\\.)*"|(\d+\.[\d.]+)/g, (token, version) =>
    version ? `"${version}"` : token,
  )
  try {
    const content = JSON.parse(quoted)
    return isRecord(content) && !('code' in content) ? content : undefined
  } catch {
    return undefined
  }
}

/** A version is a text, also where somebody has left out the quotes. */
export const versionText = (version: string | number) => (typeof version === 'number' ? String(version) : version)

/** Why an update failed, for people. What browsers and native modules say in English is left to the log. */
export function reasonOf(error: unknown) {
  if ((error as AxiosError | undefined)?.isAxiosError) return failureText(error)
  const message = error instanceof Error ? error.message : String(error)
  return /^[\u4e00-\u9fff]/.test(message) ? message : '更新出错，请稍后重试'
}
