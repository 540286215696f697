import {getToken, jsonStorage, TOKEN_KEY, type TokenRecord} from '@tamo/core/storage'
import {removeEmpty} from '@tamo/core/utilities'
import {signInNumber} from './personal'
import type {UserProfile} from './types'

export const tokenRecordOf = ({old_access_token, access_token, id, name}: UserProfile): TokenRecord => ({
  accessToken: old_access_token,
  currentToken: access_token,
  userId: id,
  username: name,
})

/** For a sign-in that goes on with other tokens. All else stays: applications keep fields of their own there. */
export async function renewTokenRecord(fields: TokenRecord) {
  const signIn = signInNumber()
  try {
    const others = Object.entries(await getToken()).filter(([name]) => !(name in fields))
    if (signIn !== signInNumber()) return
    await jsonStorage.setItem(TOKEN_KEY, {...Object.fromEntries(others), ...removeEmpty(fields)})
  } catch (error) {
    console.warn('the token record was not renewed', error)
  }
}
