import {jsonStorage, PUSH_BINDING_KEY} from '@tamo/core/storage'
import {push} from '@tamo/phone/push'
import {removeAliases} from '@tamo/phone/push/aliases'
import {authStore} from './store'
import type {UserProfile} from './types'

function present(): UserProfile {
  const {isLoggedIn, userInfos} = authStore.getState()
  return isLoggedIn ? userInfos : {}
}

/** Whether the push service has taken all of it. */
async function taken(...calls: unknown[]) {
  const answers = await Promise.allSettled(calls)
  const refused = answers.filter(answer => answer.status === 'rejected')
  for (const {reason} of refused) console.warn('the phone was not bound:', reason)
  return !refused.length
}

const keepNote = () =>
  jsonStorage.setItem(PUSH_BINDING_KEY, true).catch(error => console.warn('the binding was not noted', error))

let runs = 0

/**
 * Has the push service take the phone for that of whoever is signed in, and of nobody else. Until it has, a note stays:
 * people also leave without a network.
 */
export async function bindPhone(): Promise<void> {
  const run = ++runs
  await keepNote()
  const isFree = await taken(push.unbindAccount(), removeAliases())
  // Every step takes its time, so it asks last of all who is signed in.
  const {id, tel} = present()
  const isBound = !id || (await taken(push.bindAccount(String(id)), tel && push.addAlias(String(tel))))
  // A sign-out meanwhile could not remove what had not arrived yet.
  if (present().id !== id) return bindPhone()
  if (!isFree || !isBound) return keepNote()
  // A later one has its own outcome.
  if (run === runs) await jsonStorage.removeItem(PUSH_BINDING_KEY)
}
