/*
 * Stores one file with a signed PUT and returns its object name and address in place of the local
 * path. Each call fetches its own credentials. Whatever goes wrong is logged here and reaches the
 * caller as a rejection without a reason.
 */
import {sendDated} from '@tamo/core/object-storage/clock'
import {getAuthorization, objectAddress} from '@tamo/core/object-storage/signer'
import {settings} from '@tamo/core/settings'
import {getSignature} from '../calls'
import {folder} from './folder'

export type ChatFile = {name: string; path: string; size: number; type?: string}
export type ChatUpload = Omit<ChatFile, 'path'> & {ossFileName: string; ossFileUrl: string}

/** Keeps files of one name apart, whoever sends them. */
const uniqueSegment = () =>
  [Date.now(), ...crypto.getRandomValues(new Uint32Array(2))].map(n => n.toString(36)).join('')

export async function upload({name, path, size, type}: ChatFile): Promise<ChatUpload> {
  try {
    const credentials = await getSignature()
    // An empty field would otherwise end up in the address or the signature.
    if (!Object.values(credentials).every(Boolean)) throw new Error('The credentials are not whole')
    const {AccessKeyId, AccessKeySecret, SecurityToken, Region, Bucket} = credentials
    const ossFileName = `${folder}/${uniqueSegment()}/${name}`
    const url = objectAddress(Bucket, `${Region}.${settings.objectStorageDomain}`, ossFileName)
    const key = {access_key_id: AccessKeyId, access_key_secret: AccessKeySecret}
    // The request is built in a callback because date and signature belong together: another date
    // needs another signature.
    const {status} = await sendDated(date => {
      const headers = {
        'x-oss-security-token': SecurityToken,
        'Content-Type': type || 'application/octet-stream',
        Date: date,
      }
      // The signature covers these headers, so the same object must be sent along with it.
      const Authorization = getAuthorization(key, headers, `/${Bucket}/${ossFileName}`)
      return {method: 'PUT', url, headers: {...headers, Authorization}, body: {path}}
    })
    if (status !== 200) throw new Error(`The storage answered ${status}`)
    return {ossFileName, ossFileUrl: url, name, size, type}
  } catch (error) {
    console.warn('a file of the chat could not be stored:', (error as Error | undefined)?.message)
    return Promise.reject()
  }
}
