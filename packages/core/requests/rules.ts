import {noReply} from './http'
import type {ApiEnvelope} from './types'

const writeVerbs = new Set(
  (
    'audit update save reaudit batchdelete invalid check finish complete checkstorage receive revoke cancelreceive ' +
    'submit depart'
  ).split(' '),
)

const lastSegment = (path: string) => path.slice(path.lastIndexOf('.') + 1)

/** Whether the person has to wait for the end of the request before doing anything else. */
export const writes = (path: string) => writeVerbs.has(lastSegment(path))

const base = 30_000
const requestOrders = ['/erp/qel.erp.requestorder.app.item.page', '/erp/qel.erp.requestorder.page']
const timeLimits: Record<string, number> = {page: base, save: base, depart: 4 * base}

/** Time limit of a request in milliseconds. */
export const configTime = (path: string) =>
  requestOrders.includes(path) ? base / 3 : (timeLimits[lastSegment(path)] ?? base / 2)

/** An address of its own would take the person's tokens to another host. */
export const isAbsolute = (path: string) => /^\s*([a-z][a-z\d+.-]*:|\/\/)/i.test(path)

/**
 * Only an envelope is a reply. A hotspot's own page, a body that was cut on the way or an empty one come with status 200
 * too, but nobody whom we asked has said anything in them.
 */
export function replyOf<T>({data}: {data: unknown}): ApiEnvelope<T> {
  const code: unknown = (data as ApiEnvelope | null)?.code
  if (typeof code !== 'number' && !(typeof code === 'string' && code)) throw noReply()
  return data as ApiEnvelope<T>
}
