/*
 * Receives uploads on any POST path ending in `.file.upload` and hands the stored bytes out again
 * on GET. The content comes as base64 text or as a form file, is stored under a random uuid, and
 * is described in a record whose address contains that uuid. On download only the uuid is looked
 * up; the file name after it just makes the address readable.
 */
import {randomUUID} from 'node:crypto'
import {extname} from 'node:path'
import {unescape as unescaped} from 'node:querystring'
import {mimeTypes, officeTypes} from '@tamo/core/file-kinds/table'
import {type Call, ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import type {StoredFiles} from './storedFiles'

const types: Record<string, string | undefined> = {
  ...mimeTypes,
  ...officeTypes,
  '.webp': 'image/webp',
  '.webm': 'video/webm',
  '.mov': 'video/quicktime',
}

/**
 * Base64 wins over a file and gets a `.jpg` name made from the clock. With neither the result is
 * undefined, which `upload` refuses just like an empty file.
 */
async function contentOf({body: {file, base64Image}, query}: Call) {
  if (typeof base64Image === 'string') return {name: `${Date.now()}.jpg`, bytes: Buffer.from(base64Image, 'base64')}
  if (!file || typeof file !== 'object') return
  const part = file as File
  return {name: query.get('name') || part.name, bytes: Buffer.from(await part.arrayBuffer())}
}

/** Takes one file a request on the upload path of any system, and serves it at the address in its record. */
export function createFileService({personOf}: Identity, stored: StoredFiles): Service {
  let lastId = 0

  async function upload(call: Call) {
    if (!personOf(call)) return refuse(1005, '登录已过期，请重新登录')
    const content = await contentOf(call)
    if (!content?.bytes.length) return refuse(400, '文件不能为空')
    const {name, bytes} = content
    const uuid = randomUUID()
    // "Plan.PDF" gives ".pdf", which picks the type and becomes "pdf" in the record.
    const suffix = extname(name).toLowerCase()
    // The form tells nothing of the type.
    await stored.write(`file-service/${uuid}`, [bytes], types[suffix] ?? 'application/octet-stream')
    // The query goes before the form field.
    const given = (field: string) => call.query.get(field) ?? call.body[field]
    // The name is decoded before it is encoded, so that "a%20b.pdf" stays so in the address and
    // doesn't become "a%2520b.pdf".
    return ok({
      id: ++lastId,
      uuid,
      name,
      url: `http://${call.headers.host}/file-service/${uuid}/${encodeURIComponent(unescaped(name))}`,
      ref_id: given('refId') ?? '',
      ref_type: given('refType') ?? given('ref_type') ?? '',
      ref_sub_type: given('refSubType') ?? given('ref_sub_type') ?? '',
      suffix_type: suffix.slice(1),
      ref_img: '',
    })
  }

  return call => {
    if (call.method === 'POST' && call.path.endsWith('.file.upload')) return upload(call)
    const [, key] = /^\/(file-service\/[^/]+)\//.exec(call.path) ?? []
    return key && call.method === 'GET' ? stored.reply(key, call) : undefined
  }
}
