import BlobUtil from 'react-native-blob-util'
import {whichPhone} from '../device'
import {fetchable, fileUrl, pathOf} from '../file-system/address'
import {replyOf} from './reply'
import type {FormBody, SizeOf, Transfer, TransferReply, TransferRequest} from './types'

export type {TransferReply, TransferRequest} from './types'

const {fs} = BlobUtil
const ios = whichPhone() === 'ios'

/** An iPhone reads a body into memory unless it goes in chunks. Larger ones do, at the price of a stated length. */
const LARGE = 8 * 1024 * 1024

const isContent = (path: string) => path.startsWith('content://')
const unique = () => `${Date.now()}-${Math.random().toString(36).slice(2)}`

function unescaped(text: string) {
  try {
    return text.replace(/(%[\da-f]{2})+/gi, decodeURIComponent)
  } catch {
    return text
  }
}

/** Some pickers escape their addresses, others don't. For a missing file the library would send an empty one. */
async function located(address: string) {
  if (isContent(address)) return address
  const path = pathOf(address)
  if (await fs.exists(path)) return path
  const plain = unescaped(path)
  if (await fs.exists(plain)) return plain
  throw new Error('No such file')
}

export const sizeOf: SizeOf = async address => Number((await fs.stat(await located(address))).size)

const goesInChunks = async (path: string) => ios && (await sizeOf(path)) > LARGE

/** A file that lasts for one request, and that no other request knows. */
async function withScratchFile(use: (path: string) => Promise<TransferReply>) {
  const path = `${fs.dirs.CacheDir}/transfer-${unique()}`
  try {
    return await use(path)
  } finally {
    fs.unlink(path).catch(() => {})
  }
}

async function sendFile({method, url, headers}: TransferRequest, path: string): Promise<TransferReply> {
  const chunks = (await goesInChunks(path)) && {'Transfer-Encoding': 'chunked'}
  // On an iPhone the library reads the path as an address.
  const body = BlobUtil.wrap(ios ? fileUrl(path) : path)
  const reply = await BlobUtil.fetch(method, fetchable(url), {...headers, ...chunks}, body)
  const {status, headers: given = {}} = reply.info()
  // On Android only an event tells the status, and the library doesn't wait for it.
  if (!status) throw new Error('The reply has no status')
  const named = Object.entries(given).map(([name, value]) => [name.toLowerCase(), String(value)])
  return {status, headers: Object.fromEntries(named), text: await reply.text()}
}

const sendPlain = ({method, url, headers}: TransferRequest, body?: string | FormData) =>
  fetch(fetchable(url), {method, headers, body}).then(replyOf)

/** Writes what React Native would put together in memory. */
function sendFormFromDisk(request: TransferRequest, file: NonNullable<FormBody['file']>, fields: [string, string][]) {
  const boundary = `form-${unique()}`
  const head = (name: string) =>
    `--${boundary}\r\nContent-Disposition: form-data; name="${name.replace(/["\r\n]/g, encodeURIComponent)}"`
  const opening = `${head('file')}; filename="${encodeURIComponent(file.name)}"\r\nContent-Type: ${file.type}\r\n\r\n`
  const rest = fields.map(([name, value]) => `${head(name)}\r\n\r\n${value}\r\n`).join('')
  const headers = {...request.headers, 'Content-Type': `multipart/form-data; boundary=${boundary}`}
  return withScratchFile(async form => {
    await fs.writeFile(form, opening, 'utf8')
    await fs.appendFile(form, file.path, 'uri')
    // The library's copy says nothing of a full disk.
    if ((await sizeOf(form)) < opening.length + (await sizeOf(file.path)))
      throw new Error('The file was not copied whole')
    await fs.appendFile(form, `\r\n${rest}--${boundary}--\r\n`, 'utf8')
    return sendFile({...request, headers}, form)
  })
}

async function sendForm(request: TransferRequest, {file, fields = {}}: FormBody) {
  const form = new FormData()
  if (file) {
    const path = await located(file.path)
    // The form escapes the name by itself, and some callers have done so already.
    const name = unescaped(file.name)
    if (await goesInChunks(path)) return sendFormFromDisk(request, {...file, path, name}, Object.entries(fields))
    const uri = isContent(path) ? path : fileUrl(path)
    form.append('file', {uri, name, type: file.type} as unknown as Blob)
  }
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  return sendPlain(request, form)
}

export const transfer: Transfer = async request => {
  const {body} = request
  if (typeof body !== 'object') return sendPlain(request, body)
  if ('form' in body) return sendForm(request, body.form)
  const path = await located(body.path)
  const {range} = body
  if (!range) return sendFile(request, path)
  return withScratchFile(async part => {
    await fs.slice(path, part, range.start, range.end)
    if ((await sizeOf(part)) !== range.end - range.start) throw new Error('The part was not copied whole')
    return sendFile(request, part)
  })
}
