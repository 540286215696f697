import {hmac} from '@noble/hashes/hmac.js'
import {sha1} from '@noble/hashes/legacy.js'
import {utf8ToBytes} from '@noble/hashes/utils.js'
import {settings} from '@tamo/core/settings'

type SigningKey = {access_key_id: string; access_key_secret: string}

/** Where an object is sent and found. `host` is that of the region. */
export function objectAddress(bucket: string, host: string, key: string) {
  const detour = settings.objectStorageDetours?.[host]
  const path = key.split('/').map(encodeURIComponent).join('/')
  return detour ? `${detour}/${bucket}/${path}` : `https://${bucket}.${host}/${path}`
}

/** The "Authorization" of a request to object storage. `resource` is "/bucket/key" with its query, nothing escaped. */
export function getAuthorization(
  {access_key_id, access_key_secret}: SigningKey,
  headers: Record<string, string>,
  resource: string,
  verb: 'PUT' | 'POST' = 'PUT',
) {
  const own = Object.keys(headers).filter(name => name.startsWith('x-oss-'))
  const lines = [
    verb,
    '',
    headers['Content-Type'],
    headers['x-oss-date'] ?? headers.Date,
    ...own.sort().map(name => `${name}:${headers[name]}`),
    resource,
  ]
  const signature = hmac(sha1, utf8ToBytes(access_key_secret), utf8ToBytes(lines.join('\n')))
  return `OSS ${access_key_id}:${btoa(String.fromCharCode(...signature))}`
}
