import {removeEmpty} from '@tamo/core/utilities'
import {keyValueStore} from '@tamo/phone/key-value'
import {jsonStorage} from './json'
import {TOKEN_KEY, USER_INFO_KEY} from './keys'

/** What web pages are told. `accessToken` is the profile's `old_access_token` here, `currentToken` its `access_token`. */
export type TokenRecord = Partial<
  Record<
    'accessToken' | 'sessionId' | 'time' | 'tamoToken' | 'userId' | 'username' | 'currentToken',
    string | number | null
  >
>

export function saveToken(record: TokenRecord) {
  const {accessToken, sessionId, time, tamoToken, userId, username, currentToken} = record
  const fields = {accessToken, sessionId, time, tamoToken, userId, username, currentToken}
  jsonStorage
    .setItem(TOKEN_KEY, removeEmpty(fields))
    .catch(error => console.warn('the token record was not stored', error))
}

export async function getToken(): Promise<TokenRecord> {
  return (await jsonStorage.getItem<TokenRecord>(TOKEN_KEY)) ?? {}
}

/** Signs the person out, and fails with false when one of their two records is still there afterwards. */
export async function signOut(): Promise<true> {
  // The session stands on this room, so it is found where remote applications find it.
  await globalThis.authModel?.logout()
  const left = await Promise.all([TOKEN_KEY, USER_INFO_KEY].map(key => keyValueStore.getItem(key).catch(() => true)))
  if (left.some(Boolean)) throw false
  return true
}
