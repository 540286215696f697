/*
 * Gives uploads the temporary credentials for object storage, from the phone's protected store if
 * they still serve, otherwise from the service. Fresh ones are stored with their owner, and a
 * request under way is shared by those who ask meanwhile. A change of sign-in drops that shared
 * request.
 */
import {dayjs} from '@tamo/core/dates'
import {Failure, failureOf} from '@tamo/core/requests'
import {getStorageCredentials, type StsCredentials} from '@tamo/core/requests/endpoints/shopFiles'
import {personKey, signInNumber, useSignInNumber} from '@tamo/core/session'
import {STORAGE_CREDENTIALS_KEY as KEY} from '@tamo/core/storage'
import {credentials as protectedStore} from '@tamo/phone/credentials'
import {storageTime} from './clock'

const MARGIN = 300_000

const withBareHost = (record: StsCredentials) => ({
  ...record,
  end_point: record.end_point.replace(/^https?:\/\/([^/]*).*$/, '$1'),
})

export function isCredentialsExpired(record?: Partial<StsCredentials>) {
  if (!record?.expiration) return true
  const left = dayjs(record.expiration).valueOf() - storageTime()
  if (Number.isNaN(left)) console.log('凭证过期时间格式错误')
  // Written as a negation so that an unreadable date counts as expired: NaN > MARGIN is false.
  return !(left > MARGIN)
}

/** Those of the present person: with another's, files would go into the other's bucket. */
async function cached() {
  const person = personKey()
  try {
    // With nothing stored, parsing the empty text throws, which ends in undefined like a damaged
    // record.
    const {owner, ...record} = JSON.parse((await protectedStore.get(KEY)) ?? '')
    return owner === person ? withBareHost(record) : undefined
  } catch {
    return undefined
  }
}

async function fetchCredentials() {
  const signIn = signInNumber()
  const reply = await getStorageCredentials()
  const {code, data} = reply
  if (code !== 0 || !data) throw failureOf(reply, '获取STS凭证失败')
  const {security_token, access_key_id, access_key_secret, bucket_name, end_point, expiration} = data
  const needed = {security_token, access_key_id, access_key_secret, bucket_name, end_point}
  if (!Object.values(needed).every(Boolean)) throw new Failure('获取STS凭证失败')
  const record = withBareHost({...needed, expiration})
  // If the person changed during the request, storing the record would label it with the next
  // person's key.
  if (signIn === signInNumber()) {
    const kept = JSON.stringify({...record, owner: personKey()})
    protectedStore.set(KEY, kept).catch(() => console.log('storage credentials: not kept'))
  }
  return record
}

let fetching: Promise<StsCredentials> | undefined
useSignInNumber.subscribe(() => {
  fetching = undefined
})

/** Credentials that hold for five more minutes, and aren't those that the storage has `refused`. */
export async function OSSGetSTSToken(refused?: StsCredentials) {
  const record = await cached()
  if (record && !isCredentialsExpired(record) && record.security_token !== refused?.security_token) return record
  // The parts of a video all notice at once.
  fetching ??= fetchCredentials().finally(() => {
    fetching = undefined
  })
  return fetching
}
