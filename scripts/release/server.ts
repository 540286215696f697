import {readStoreFile} from '../../packages/remote/update-api/storeFile'

/** What a content network answers by itself may be old. Not all of them tell the age. */
const isFromCache = (headers: Headers) =>
  Number(headers.get('age')) > 0 ||
  // For a "RefreshHit" and for these two of Tencent Cloud, the store was asked.
  [...headers].some(
    ([name, value]) => name.includes('cache') && /(?<!refresh)hit(?! from (upstream|inner cluster))/i.test(value),
  )

async function ask(address: string, method = 'GET') {
  const headers = {'cache-control': 'no-cache', pragma: 'no-cache'}
  const options = {method, headers, signal: AbortSignal.timeout(60_000)}
  try {
    const reply = await fetch(`${address}?_t=${Date.now()}`, options)
    return {reply, text: await reply.text()}
  } catch (error) {
    const {message, cause} = error as Error & {cause?: {code?: string}}
    throw new Error(
      `${address} can't be reached (${cause?.code ?? message}). Nothing was released: try again once it can.`,
    )
  }
}

/** Object storage answers 403 for what isn't there, too. */
const isMissing = ({status}: Response) => status === 403 || status === 404

function refuse(address: string, {status}: Response): never {
  throw new Error(`${address} can't be read: the server answers ${status}. Nothing was released.`)
}

/** A file of settings, read as phones read it; nothing where it is missing, or nobody may read it. */
export async function fetchRecord(address: string) {
  const {reply, text} = await ask(address)
  if (isFromCache(reply.headers)) {
    throw new Error(`${address} comes from a cache, so it may be older than the last release. Nothing was released.
Have the content network keep no file that ends in ".json", empty its cache, and try again.`)
  }
  if (isMissing(reply)) return
  if (!reply.ok) refuse(address, reply)
  const record = readStoreFile(text)
  if (!record) throw new Error(`${address} is no JSON that phones can read. Mend it there, and try again.`)
  return record
}

export async function isThere(address: string) {
  const {reply} = await ask(address, 'HEAD')
  if (!reply.ok && !isMissing(reply)) refuse(address, reply)
  return reply.ok
}
