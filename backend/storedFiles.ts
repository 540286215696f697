import {createHash, randomUUID} from 'node:crypto'
import {createReadStream, createWriteStream, mkdirSync} from 'node:fs'
import {rm} from 'node:fs/promises'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {Readable} from 'node:stream'
import {pipeline} from 'node:stream/promises'
import type {Call, Reply} from './http'

type StoredFile = {pieces: {place: string; size: number}[]; type: string; size: number; etag: string}

/** First and last byte that a "Range" header asks for. */
function rangeOf(header = '', size: number) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? []
  if (from) return {start: Number(from), end: Math.min(to ? Number(to) : size, size - 1)}
  if (to) return {start: Math.max(size - Number(to), 0), end: size - 1}
}

async function* bytesOf({pieces}: StoredFile, start = 0, end = Number.POSITIVE_INFINITY) {
  let offset = 0
  for (const {place, size} of pieces) {
    const range = {start: Math.max(start - offset, 0), end: Math.min(end - offset, size - 1)}
    if (range.start <= range.end) yield* createReadStream(place, range)
    offset += size
  }
}

/** What has been uploaded, on disk until the services end. A key may be any text: it never becomes a path. */
export function createStoredFiles() {
  const folder = join(tmpdir(), `stored-files-${randomUUID()}`)
  const files = new Map<string, StoredFile>()

  async function keep(key: string, file: StoredFile) {
    const replaced = files.get(key)?.pieces ?? []
    files.set(key, file)
    await Promise.all(replaced.map(({place}) => rm(place, {force: true})))
    return file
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
    return keep(key, {pieces: [{place, size}], type, size, etag: `"${hash.digest('hex').toUpperCase()}"`})
  }

  /** Makes one file of stored ones, without copying them. */
  function unite(key: string, partKeys: string[], type: string) {
    const pieces = partKeys.flatMap(part => files.get(part)?.pieces ?? [])
    for (const part of partKeys) files.delete(part)
    return keep(key, {pieces, type, size: pieces.reduce((sum, {size}) => sum + size, 0), etag: `"${randomUUID()}"`})
  }

  /** The answer to a GET, whole or the range that it asks for; nothing when there is no such file. */
  function reply(key: string, {headers: asked}: Pick<Call, 'headers'>): Reply | undefined {
    const file = files.get(key)
    if (!file) return
    const {type, size, etag} = file
    // An uploaded page must not run as one of the chain's, which share this address.
    const guard = /html|xml/i.test(type) && {'content-security-policy': 'sandbox'}
    const headers = {'content-type': type, 'accept-ranges': 'bytes', etag, vary: 'origin', ...guard}
    const range = rangeOf(asked.range, size)
    if (!range) return {headers: {...headers, 'content-length': `${size}`}, body: Readable.from(bytesOf(file))}
    const {start, end} = range
    if (start > end) return {status: 416, headers: {'content-range': `bytes */${size}`}, body: ''}
    return {
      status: 206,
      headers: {...headers, 'content-length': `${end - start + 1}`, 'content-range': `bytes ${start}-${end}/${size}`},
      body: Readable.from(bytesOf(file, start, end)),
    }
  }

  return {
    write,
    reply,
    unite,
    find: (key: string) => files.get(key),
    discard: () => rm(folder, {recursive: true, force: true, maxRetries: 3}),
  }
}

export type StoredFiles = ReturnType<typeof createStoredFiles>
