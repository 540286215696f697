import {fileAt} from '../file-system/held.web'
import {replyOf} from './reply'
import type {SizeOf, Transfer, TransferRequest} from './types'

export type {TransferReply, TransferRequest} from './types'

/** Slices and wrappers of a file refer to it: the browser reads it only while it sends. */
async function bodyOf({body}: TransferRequest) {
  if (typeof body !== 'object') return body
  if ('path' in body) return (await fileAt(body.path)).slice(body.range?.start, body.range?.end)
  const {file, fields = {}} = body.form
  const form = new FormData()
  if (file) form.append('file', new File([await fileAt(file.path)], file.name, {type: file.type}))
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  return form
}

// A browser drops "Date" without a word. The storage's stand-in knows the other name.
const sendable = ({Date: date, ...others}: TransferRequest['headers']) =>
  date ? {...others, 'X-Browser-Date': date} : others

export const transfer: Transfer = async request => {
  const {url, method, headers} = request
  const reply = await fetch(url, {method, headers: sendable(headers), body: await bodyOf(request)})
  return replyOf(reply)
}

export const sizeOf: SizeOf = async path => (await fileAt(path)).size
