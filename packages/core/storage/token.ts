import {jsonStorage} from './json'
import {TOKEN_KEY, USER_INFO_KEY} from './keys'

export type TokenRecord = Partial<
  Record<
    'accessToken' | 'sessionId' | 'time' | 'tamoToken' | 'userId' | 'username' | 'currentToken',
    string | number | null
  >
>

export function saveToken(record: TokenRecord) {
  const {accessToken, sessionId, time, tamoToken, userId, username, currentToken} = record
  const fields = {accessToken, sessionId, time, tamoToken, userId, username, currentToken}
  const filled = Object.entries(fields).filter(([, value]) => value !== undefined && value !== null && value !== '')
  jsonStorage
    .setItem(TOKEN_KEY, Object.fromEntries(filled))
    .catch(error => console.warn('the token record was not stored', error))
}

export async function getToken(): Promise<TokenRecord> {
  return (await jsonStorage.getItem<TokenRecord>(TOKEN_KEY)) ?? {}
}

export async function signOut(): Promise<true> {
  const removals = await Promise.allSettled([jsonStorage.removeItem(TOKEN_KEY), jsonStorage.removeItem(USER_INFO_KEY)])
  if (removals.some(removal => removal.status === 'rejected')) throw false
  return true
}
