import {authModel} from '@tamo/core/session'
import {jsonStorage, signOut, URL_SCHEME_PARAMS, USER_PASSWORD} from '@tamo/core/storage'
import {AnalyticsUtil} from '@tamo/phone/analytics'
import {credentials} from '@tamo/phone/credentials'
import {keyValueStore} from '@tamo/phone/key-value'
import {push} from '@tamo/phone/push'
import {sleep} from './sleep'

/** The push service may never answer; the next sign-in waits no longer than this for it. */
const pushLimit = 2000

const keptKeys = ['_tamo_home_customSaleData', 'storeReplenishmentDetail', URL_SCHEME_PARAMS]

async function releasePush() {
  const unbound = push.unbindAccount()
  const {aliasList} = await push.listAlias()
  const aliases = aliasList?.split(',').filter(Boolean) ?? []
  await Promise.all([unbound, ...aliases.map(alias => push.removeAlias(alias))])
}

async function emptyStore(userKey?: string) {
  const keys = userKey ? [...keptKeys, `KMS_SEARCH_HISTORY_${userKey}`] : keptKeys
  const kept = await Promise.all(
    keys.map(async key => ({key, text: await keyValueStore.getItem(key).catch(() => null)})),
  )
  await keyValueStore.clear()
  await jsonStorage.setItem('isTour', false)
  for (const {key, text} of kept) if (text) await keyValueStore.setItem(key, text)
}

async function cleanUp(userKey?: string) {
  const steps = {
    analytics: async () => AnalyticsUtil.profileSignOff?.(),
    push: () => Promise.race([releasePush(), sleep(pushLimit)]),
    'token record': signOut,
    password: () => credentials.remove(USER_PASSWORD),
    storage: () => emptyStore(userKey),
  }
  for (const [name, step] of Object.entries(steps)) {
    await step().catch(error => console.warn(`sign-out, ${name}:`, error))
  }
}

let running = Promise.resolve()
let count = 0

/** Changes with every sign-out, so that a sign-in under way can tell that it was overtaken. */
export const signOutCount = () => count

/** Clean-ups run one after the other: each one empties the store that the other has just written its kept keys to. */
export function logout(userKey?: string): Promise<void> {
  count += 1
  authModel.setAuthorization('')
  authModel.setRefreshToken('')
  authModel.setAccessToken('')
  authModel.setPassWord('')
  running = running.then(() => cleanUp(userKey))
  return running
}

/** A sign-in that writes before the last clean-up has ended would lose what it wrote. */
export async function cleanedUp() {
  for (let seen: typeof running | undefined; seen !== running; ) {
    seen = running
    await seen
  }
}
