import {withSuffix} from '@tamo/core/file-kinds'
import {asTold, Failure} from '@tamo/core/requests/failures'
import {parseJson} from '@tamo/core/requests/json'
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {showSystemToast} from '@tamo/phone/system-toast'
import {type TransferReply, transfer} from '@tamo/phone/transfer'
import type {Given, GivenRecord} from '@tamo/theme/entries'
import {showToast} from '@tamo/theme/floating'
import {accessHeaders} from '../requests/headers'
import type {PickedFile, UploadedFile} from './types'

export type Fields = Readonly<GivenRecord> | null

type Form = {
  host?: string
  path: string
  query?: Fields
  file?: {address?: string | null; name: string}
  fields?: Fields
  headers?: Record<string, string>
}

type Envelope<T> = {code?: unknown; msg: string; data: T}

export const DEFAULT_PATH = '/erp-mdm/qel.erp.file.upload'
export const UPLOAD_FAILED = '上传失败'
const REQUEST_FAILED = '网络请求失败'

/** Android names no film that was picked. */
export const pictureOf = ({path, uri, filename, mime}: Given<PickedFile>) => ({
  address: path || uri,
  name: filename || withSuffix('tamo_default', mime || 'image/jpeg'),
})

/** A name such as "100%.pdf" was never escaped, and stays. */
export function unescaped(name: string) {
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}

const textsOf = (fields?: Fields) =>
  Object.entries(fields ?? {}).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]]))

/** One multipart request in the name of the signed-in person. Its content type is left to the form. */
export async function postForm({host = settings.apiUrl, path, query, file, fields, headers}: Form) {
  // Glued to the host, "@other.host/x" or ".other.host/x" would take the token elsewhere.
  if (typeof path !== 'string' || !path.startsWith('/')) throw new Failure('上传地址无效')
  const pairs = textsOf(query).map(pair => pair.map(encodeURIComponent).join('='))
  const search = pairs.length ? `${path.includes('?') ? '&' : '?'}${pairs.join('&')}` : ''
  return transfer({
    method: 'POST',
    url: `${host.replace(/\/$/, '')}${path}${search}`,
    headers: {...accessHeaders(String(authModel.state.userInfos.access_token ?? '')), ...headers},
    body: {
      form: {
        file: file && {path: file.address ?? '', name: file.name, type: 'multipart/form-data'},
        fields: Object.fromEntries(textsOf(fields)),
      },
    },
  })
}

export function envelopeOf<T = UploadedFile>({text}: TransferReply): Envelope<T> {
  try {
    const {code, msg, data} = parseJson(text)
    return {code, msg: typeof msg === 'string' ? msg : '', data}
  } catch {
    throw new Failure(REQUEST_FAILED)
  }
}

/** What a failure has to say to people. The platform's own errors speak English. */
const wordsOf = (error: unknown) => (error instanceof Failure ? error.message : typeof error === 'string' ? error : '')

/** The reply's `data`. A refusal fails with the message of the service, which only Android shows. */
export async function sendForm<T = UploadedFile>(form: Form, {quiet = false} = {}) {
  const {code, msg, data} = await postForm(form)
    .then(envelopeOf<T>)
    .catch(error => {
      if (quiet && typeof error !== 'string') throw error
      showToast(wordsOf(error) || REQUEST_FAILED)
      throw asTold(error)
    })
  if (code === 0) return data
  if (msg && whichPhone() === 'android') showSystemToast(msg, {long: true})
  throw msg
}

/** A reply that names no file has stored none, whatever its code. */
export function recordOf(data?: UploadedFile | null) {
  if (data?.url) return data
  showToast(UPLOAD_FAILED)
  throw asTold(new Failure(UPLOAD_FAILED))
}
