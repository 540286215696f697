import {createHmac, randomUUID} from 'node:crypto'
import {type Call, ok, type Reply, type Service} from './http'
import type {StoredFiles} from './storedFiles'

const ADDRESS = '/object-storage'
const MINUTE = 60_000
const SMALLEST_PART = 100 * 1024

/** The setting `objectStorageDetours` leads this host here. */
export const storageRegion = 'oss-cn-hangzhou'
export const storageHost = `${storageRegion}.storage.example.com`

type Step = 'put' | 'initiation' | 'part' | 'completion'

/** The next `times` requests of a step, or for one part, are refused; or they are `cut`, or wait for `delay` ms. */
type Trouble = {step: Step; part?: number; times?: number; cut?: boolean; delay?: number}

/**
 * `expires` is in milliseconds by the storage's own clock, not the machine's.
 */
type Key = {id: string; secret: string; token: string; bucket: string; expires: number}

/**
 * Writes the signs as numeric references: "&" becomes "&#38;".
 */
const escaped = (text: string) => text.replace(/[&<>]/g, sign => `&#${sign.charCodeAt(0)};`)

function xml(root: string, members: Record<string, string>, status = 200): Reply {
  const lines = Object.entries(members).map(([name, text]) => `  <${name}>${escaped(text)}</${name}>\n`)
  const body = `<?xml version="1.0" encoding="UTF-8"?>\n<${root}>\n${lines.join('')}</${root}>\n`
  return {status, headers: {'content-type': 'application/xml'}, body}
}

const error = (status: number, Code: string, Message: string, more?: Record<string, string>) =>
  xml('Error', {Code, Message, ...more}, status)

// A browser whose connection breaks before the reply's first byte sends again, unseen by the app.
const brokenOff: Reply = {headers: {'content-length': '100', connection: 'close'}, body: '<?xml'}

/**
 * PUT and POST each serve two steps, told apart by the query. Anything else gives undefined, which
 * the service answers with 405.
 */
function stepOf({method, query}: Call): Step | undefined {
  if (method === 'PUT') return query.has('uploadId') ? 'part' : 'put'
  if (method === 'POST' && query.has('uploads')) return 'initiation'
  if (method === 'POST' && query.has('uploadId')) return 'completion'
}

// Browsers don't let a script send "Date": packages/phone/transfer renames it.
const dateOf = ({headers}: Call) => String(headers['x-oss-date'] ?? headers.date ?? headers['x-browser-date'])

/** Written apart from the app's signer, whose faults it would share otherwise. */
function signatureOf(call: Call, object: string, secret: string) {
  const {method, headers, query} = call
  // Node gives header names in lower case, so the prefix needs no other spelling.
  const own = Object.keys(headers).filter(name => name.startsWith('x-oss-'))
  // A parameter without a value is signed by its name alone: "uploads", not "uploads=".
  const asked = [...query].map(([name, value]) => (value ? `${name}=${value}` : name)).sort()
  // Both sides must build the very same text: a missing header still takes up an empty line, and
  // the order of headers and parameters must not depend on how they were sent.
  const text = [
    method,
    headers['content-md5'] ?? '',
    headers['content-type'] ?? '',
    dateOf(call),
    ...own.sort().map(name => `${name}:${headers[name]}`),
    asked.length ? `${object}?${asked.join('&')}` : object,
  ]
  return createHmac('sha1', secret).update(text.join('\n')).digest('base64')
}

/** Object storage, as strict as the real one. An object is named "/bucket/key". */
export function createObjectStorage(stored: StoredFiles) {
  const keys = new Map<string, Key>()
  const uploads = new Map<string, {object: string; type: string}>()
  let troubles: (Trouble & {times: number})[] = []
  let ahead = 0
  const now = () => Date.now() + ahead

  /** Sets the storage's clock so many minutes ahead of everybody else's. */
  function setClock(minutes: number) {
    ahead = minutes * MINUTE
  }

  /** Credentials for one bucket and one hour. */
  function issue(bucket: string) {
    const [id, secret, token] = [`STS.${randomUUID()}`, randomUUID(), randomUUID()]
    const key = {id, secret, token, bucket, expires: now() + 60 * MINUTE}
    keys.set(id, key)
    return key
  }

  const fail = (trouble: Trouble) => void troubles.push({times: 1, ...trouble})

  /** Ends all credentials, earlier than their holders were told. */
  function expire() {
    // The keys stay in the map, so their holders hear that the token has expired and not that the
    // key is unknown.
    for (const key of keys.values()) key.expires = 0
  }

  // Gives the reason for a refusal, or undefined when the call may go on. The checks run from the
  // key to the bucket, so the first thing wrong decides the error code.
  function denial(call: Call, object: string) {
    const [, id, signature] = /^OSS (.+):(.+)$/.exec(call.headers.authorization ?? '') ?? []
    const key = keys.get(id)
    if (!key) return error(403, id ? 'InvalidAccessKeyId' : 'AccessDenied', 'The access key is unknown.')
    if (call.headers['x-oss-security-token'] !== key.token) return error(403, 'InvalidSecurityToken', 'Wrong token.')
    if (key.expires <= now()) return error(403, 'SecurityTokenExpired', 'The token has expired.')
    const asked = new Date(dateOf(call))
    // Written as a negation because a missing or unreadable date gives NaN, for which every
    // comparison is false; `> 15 * MINUTE` would let it pass.
    if (!(Math.abs(asked.getTime() - now()) <= 15 * MINUTE))
      return error(403, 'RequestTimeTooSkewed', 'The time of the request is too far from ours.', {
        RequestTime: asked.toJSON() ?? '',
        ServerTime: new Date(now()).toISOString(),
      })
    if (signature !== signatureOf(call, object, key.secret))
      return error(403, 'SignatureDoesNotMatch', 'Wrong signature.')
    if (!object.startsWith(`/${key.bucket}/`)) return error(403, 'AccessDenied', 'No right to this bucket.')
  }

  async function trouble(step: Step, {query}: Call): Promise<Reply | undefined> {
    // The oldest trouble that fits is taken. One without a `part` fits any part of its step.
    const found = troubles.find(one => one.step === step && (!one.part || `${one.part}` === query.get('partNumber')))
    if (!found) return
    found.times--
    // A trouble with `times: 2` spoils two requests: the count goes 2, 1, 0, and at 0 it is
    // dropped.
    troubles = troubles.filter(({times}) => times > 0)
    // Resolves to undefined after the wait, so the request is then carried out as usual, only
    // late.
    if (found.delay) return new Promise(resolve => setTimeout(resolve, found.delay))
    return found.cut ? brokenOff : error(500, 'InternalError', 'Please try again.')
  }

  const typeOf = ({headers}: Call) => headers['content-type'] ?? 'application/octet-stream'

  async function keep(call: Call, name: string) {
    const {etag} = await stored.write(name, call.stream ?? [], typeOf(call))
    return {headers: {etag}, body: ''}
  }

  // Checks the whole list before it changes anything, so after a refusal the upload is still there
  // and can be completed with a better list.
  async function complete(call: Call, object: string, id: string, type: string) {
    const [, list = ''] = /^\s*<CompleteMultipartUpload>(.*)<\/CompleteMultipartUpload>\s*$/s.exec(`${call.raw}`) ?? []
    const entry = /<Part>\s*<PartNumber>(\d+)<\/PartNumber>\s*<ETag>([^<]*)<\/ETag>\s*<\/Part>/g
    const listed = [...list.matchAll(entry)].map(([, number, etag]) => ({number: Number(number), etag}))
    // Whatever is left once the well-formed parts are cut out makes the list malformed, so a
    // damaged entry is not silently skipped.
    if (!listed.length || list.replace(entry, '').trim()) return error(400, 'MalformedXML', 'No list of parts.')
    for (const [index, {number, etag}] of listed.entries()) {
      const part = stored.find(`${id}/${number}`)
      // Equal numbers are refused too, but gaps are fine: 1, 3 passes, while 1, 1 and 3, 1 don't.
      if (index && number <= listed[index - 1].number) return error(400, 'InvalidPartOrder', 'Parts must ascend.')
      if (part?.etag !== etag) return error(400, 'InvalidPart', `Part ${number} is not stored with this tag.`)
      // Every part but the last needs at least 102400 bytes, so a single part may be of any size.
      if (index < listed.length - 1 && part.size < SMALLEST_PART) return error(400, 'EntityTooSmall', 'Part too small.')
    }
    // From here the id is unknown, so completing a second time gives `NoSuchUpload`.
    uploads.delete(id)
    const parts = listed.map(({number}) => `${id}/${number}`)
    const {etag} = await stored.unite(object, parts, type)
    const Location = `http://${call.headers.host}${call.escapedPath}`
    return xml('CompleteMultipartUploadResult', {Location, ETag: etag})
  }

  function take(step: Step, call: Call, object: string) {
    if (step === 'put') return keep(call, object)
    if (step === 'initiation') {
      const UploadId = randomUUID()
      // The type is noted now because the united object gets the one sent here, not that of its
      // parts.
      uploads.set(UploadId, {object, type: typeOf(call)})
      return xml('InitiateMultipartUploadResult', {UploadId})
    }
    const id = call.query.get('uploadId') ?? ''
    const upload = uploads.get(id)
    // An id counts only together with the object it was given for.
    if (upload?.object !== object) return error(404, 'NoSuchUpload', 'The upload does not exist.')
    if (step === 'completion') return complete(call, object, id, upload.type)
    const number = call.query.get('partNumber') ?? ''
    // Allows 1 to 9999 without leading zeros, so each part has one spelling and one name in the
    // store.
    return /^[1-9]\d{0,3}$/.test(number)
      ? keep(call, `${id}/${number}`)
      : error(400, 'InvalidArgument', 'No part number.')
  }

  const service: Service = async call => {
    if (call.method === 'POST' && call.path === '/stand-in/storage-fail') return ok(fail(call.body as Trouble))
    if (call.method === 'POST' && call.path === '/stand-in/storage-expire') return ok(expire())
    if (call.method === 'POST' && call.path === '/stand-in/storage-clock')
      return ok(setClock(Number(call.body.minutes)))
    if (!call.escapedPath?.startsWith(`${ADDRESS}/`)) return
    // Taken from the escaped path: there "%23" gives "#" and "%2523" gives "%23", while in `path`
    // both read "%23".
    const object = decodeURIComponent(call.escapedPath.slice(ADDRESS.length))
    // Reading is answered before `denial`, so it needs no signature.
    if (['GET', 'HEAD'].includes(call.method))
      return stored.reply(object, call) ?? error(404, 'NoSuchKey', 'No such object.')
    const step = stepOf(call)
    if (!step) return error(405, 'MethodNotAllowed', 'Not an operation on objects.')
    // A denied call never reaches `trouble`, so it doesn't use up a planned failure.
    return denial(call, object) ?? (await trouble(step, call)) ?? take(step, call, object)
  }

  const has = (bucket: string, key: string) => Boolean(stored.find(`/${bucket}/${key}`))
  return {service, issue, fail, expire, setClock, has}
}

export type ObjectStorage = ReturnType<typeof createObjectStorage>
