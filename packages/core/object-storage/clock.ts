import {type TransferRequest, transfer} from '@tamo/phone/transfer'
import {getXmlContent} from './texts'

/** How far the storage's clock is ahead of the phone's, as far as the storage has told. */
let ahead = 0

export const storageTime = () => Date.now() + ahead

/** The storage refuses a date that is 15 minutes off, and tells its own: `request` is made once more for that. */
export async function sendDated(request: (date: string) => TransferRequest) {
  const send = () => transfer(request(new Date(storageTime()).toUTCString()))
  const reply = await send()
  if (reply.status !== 403 || getXmlContent(reply.text, 'Code') !== 'RequestTimeTooSkewed') return reply
  const told = Date.parse(getXmlContent(reply.text, 'ServerTime') ?? '')
  if (Number.isNaN(told)) return reply
  ahead = told - Date.now()
  return send()
}
