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

async function removeAliases() {
  const {aliasList} = await push.listAlias()
  const aliases = aliasList?.split(',').filter(Boolean) ?? []
  await Promise.all(aliases.map(alias => push.removeAlias(alias)))
}

async function emptyStore(userKey?: string) {
  const kept = new Set([...keptKeys, userKey && `KMS_SEARCH_HISTORY_${userKey}`])
  const keys = await keyValueStore.getAllKeys()
  await Promise.all(keys.filter(key => !kept.has(key)).map(key => keyValueStore.removeItem(key)))
  await jsonStorage.setItem('isTour', false)
}

const limited = (call: Promise<unknown>) => Promise.race([call, sleep(pushLimit)])

/** All at once: the app may be closed long before the push service answers. */
async function cleanUp(userKey?: string) {
  const steps: Record<string, () => unknown> = {
    analytics: () => AnalyticsUtil.profileSignOff?.(),
    account: () => limited(push.unbindAccount()),
    aliases: () => limited(removeAliases()),
    token: signOut,
    password: () => credentials.remove(USER_PASSWORD),
    // The person's screens may still write while they close.
    store: () => sleep().then(() => emptyStore(userKey)),
  }
  await Promise.all(
    Object.entries(steps).map(async ([name, step]) => {
      try {
        await step()
      } catch (error) {
        console.warn(`sign-out, ${name}:`, error)
      }
    }),
  )
}

let running = Promise.resolve()
let count = 0

/** Changes with every sign-out, so that a sign-in under way can tell that it was overtaken. */
export const signOutCount = () => count

/** Clean-ups run one after the other, so that a sign-in has a last one to wait for. */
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
