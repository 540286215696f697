import {fileAt} from '../file-system/held.web'
import type {Transfer, TransferRequest} from './types'

export type {TransferReply, TransferRequest} from './types'

async function bodyOf({body}: TransferRequest) {
  if (typeof body !== 'object') return body
  if ('path' in body) return (await fileAt(body.path)).slice(body.range?.start, body.range?.end)
  const {file, fields = {}} = body.form
  const form = new FormData()
  if (file) form.append('file', new File([await fileAt(file.path)], file.name, {type: file.type}))
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  return form
}

export const transfer: Transfer = async request => {
  const reply = await fetch(request.url, {
    method: request.method,
    headers: request.headers,
    body: await bodyOf(request),
  })
  return {status: reply.status, headers: {etag: reply.headers.get('etag') ?? ''}, text: await reply.text()}
}
