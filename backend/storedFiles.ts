import {createHash, randomUUID} from 'node:crypto'
import {createReadStream, createWriteStream, mkdirSync} from 'node:fs'
import {rm} from 'node:fs/promises'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {pipeline} from 'node:stream/promises'
import type {Call, Reply} from './http'

type StoredFile = {place: string; type: string; size: number; etag: string}

/** First and last byte that a "Range" header asks for. */
function rangeOf(header = '', size: number) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? []
  if (from) return {start: Number(from), end: Math.min(to ? Number(to) : size, size - 1)}
  if (to) return {start: Math.max(size - Number(to), 0), end: size - 1}
}

/** What has been uploaded, on disk until the services end. A key may be any text: it never becomes a path. */
export function createStoredFiles() {
  const folder = join(tmpdir(), `stored-files-${randomUUID()}`)
  const files = new Map<string, StoredFile>()

  async function remove(key: string) {
    const file = files.get(key)
    files.delete(key)
    if (file) await rm(file.place, {force: true})
  }

  /** Keeps nothing of a content that breaks off. */
  async function write(key: string, content: AsyncIterable<Uint8Array> | Iterable<Uint8Array>, type: string) {
    mkdirSync(folder, {recursive: true})
    const place = join(folder, randomUUID())
    const hash = createHash('md5')
    let size = 0
    async function* counted() {
      for await (const piece of content) {
        hash.update(piece)
        size += piece.length
        yield piece
      }
    }
    await pipeline(counted, createWriteStream(place)).catch(async error => {
      await rm(place, {force: true})
      throw error
    })
    const file = {place, type, size, etag: `"${hash.digest('hex').toUpperCase()}"`}
    await remove(key)
    files.set(key, file)
    return file
  }

  /** The answer to a GET, whole or the range that it asks for; nothing when there is no such file. */
  function reply(key: string, {headers: asked}: Pick<Call, 'headers'>): Reply | undefined {
    const file = files.get(key)
    if (!file) return
    const {place, type, size, etag} = file
    // An uploaded page must not run as one of the chain's, which share this address.
    const guard = /html|xml/i.test(type) && {'content-security-policy': 'sandbox'}
    const headers = {'content-type': type, 'accept-ranges': 'bytes', etag, vary: 'origin', ...guard}
    const range = rangeOf(asked.range, size)
    if (!range) return {headers: {...headers, 'content-length': `${size}`}, body: createReadStream(place)}
    const {start, end} = range
    if (start > end) return {status: 416, headers: {'content-range': `bytes */${size}`}, body: ''}
    return {
      status: 206,
      headers: {...headers, 'content-length': `${end - start + 1}`, 'content-range': `bytes ${start}-${end}/${size}`},
      body: createReadStream(place, range),
    }
  }

  return {
    write,
    reply,
    remove,
    find: (key: string) => files.get(key),
    discard: () => rm(folder, {recursive: true, force: true, maxRetries: 3}),
  }
}

export type StoredFiles = ReturnType<typeof createStoredFiles>
