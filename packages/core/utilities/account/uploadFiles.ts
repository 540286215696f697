import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {getQuery, type PickedFile} from '@tamo/core/utilities'
import {whichPhone} from '@tamo/phone/device'
import {appendFile} from '@tamo/phone/form-file'
import {showToast} from '@tamo/theme/floating'

type Fields = Readonly<Record<string, unknown>>

const LONG = 3500

const escaped = (query: Fields = {}) =>
  Object.fromEntries(Object.entries(query).map(([name, value]) => [name, encodeURIComponent(String(value))]))

/** Sends one file straight to the back end. A refusal fails with the message of the service. */
export async function uploadFiles<T = unknown>(
  {path, filename}: PickedFile,
  refId: string | number,
  method: string,
  query?: Fields,
  fields?: Fields,
): Promise<T> {
  console.log('----file', refId)
  const ios = whichPhone() === 'ios'
  let reply: {code: number; msg: string; data: T}
  try {
    const form = new FormData()
    await appendFile(form, 'file', {
      path: ios ? path.replace(/^file:\/\//i, '') : path,
      name: filename || 'tamo_default.jpg',
      type: 'multipart/form-data',
    })
    for (const [name, value] of Object.entries(fields ?? {})) form.append(name, String(value))
    const response = await fetch(`${settings.apiUrl.replace(/\/$/, '')}${method}${getQuery(escaped(query))}`, {
      method: 'POST',
      // The content type is left to the form, which alone knows its boundary.
      headers: {'Access-Token': authModel.state.userInfos.access_token ?? '', 'Api-Version': '1.5.0'},
      body: form,
    })
    reply = await response.json()
  } catch (error) {
    if (typeof error === 'string') showToast(error)
    throw error
  }
  if (reply.code === 0) return reply.data
  if (!ios && reply.msg) showToast(reply.msg, {duration: LONG})
  throw reply.msg
}
