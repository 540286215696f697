/*
 * Reads a fetch response to its end and gives plain data; `forEach` yields the header names in
 * lower case.
 */
import type {TransferReply} from './types'

export async function replyOf(response: Response): Promise<TransferReply> {
  const headers: TransferReply['headers'] = {}
  response.headers.forEach((value: string, name: string) => {
    headers[name] = value
  })
  return {status: response.status, headers, text: await response.text()}
}
