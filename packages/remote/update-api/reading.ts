import {failureText} from '@tamo/core/requests'
import type {AxiosError} from 'axios'

export {isRecord, readStoreFile} from './storeFile'

/** A version is a text, also where somebody has left out the quotes. */
export const versionText = (version: string | number) => (typeof version === 'number' ? String(version) : version)

/** Lists of versions are written by hand, and may hold null. */
const numbers = (version: string | number | null) =>
  String(version ?? '')
    .split('.')
    .map(part => Number(part) || 0)

/** 1 when the first version is newer, -1 when the second one is, else 0. */
export function compareVersion(a: string, b: string) {
  const [left, right] = [numbers(a), numbers(b)]
  for (let place = 0; place < Math.max(left.length, right.length); place++) {
    const difference = (left[place] ?? 0) - (right[place] ?? 0)
    if (difference) return difference > 0 ? 1 : -1
  }
  return 0
}

/** Why an update failed, for people. What browsers and native modules say in English is left to the log. */
export function reasonOf(error: unknown) {
  if ((error as AxiosError | undefined)?.isAxiosError) return failureText(error)
  const message = error instanceof Error ? error.message : String(error)
  return /^[\u4e00-\u9fff]/.test(message) ? message : '更新出错，请稍后重试'
}
