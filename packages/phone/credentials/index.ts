import * as Keychain from 'react-native-keychain'
import {whichPhone} from '../device'
import type {Credentials} from './types'

const options = (name: string) => ({
  service: `tamo.${name}`,
  accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
})

const pause = 500
/** For a file in use, which a restart in the same process leaves behind for a moment. */
const mostTries = 10

/**
 * The last try, once the key store has served another name: one that is only out of order may give the secret later.
 * A damaged key is removed, or Android would encrypt the next secret of the name with it, and refuse that, too.
 */
async function readOrRemove(name: string) {
  const other = options('trial')
  await Keychain.resetGenericPassword(other)
  await Keychain.setGenericPassword('trial', 'trial', other)
  await Keychain.getGenericPassword(other)
  try {
    return await Keychain.getGenericPassword(options(name))
  } catch {
    await Keychain.resetGenericPassword(options(name))
    return false
  }
}

/**
 * What Android can't decrypt at the last try either counts as none: its keys stay behind when a phone's data moves to a
 * new one. An iPhone only keeps a secret locked until it is first unlocked.
 */
async function read(name: string, tries = 1, failures = 0): ReturnType<typeof Keychain.getGenericPassword> {
  try {
    return await Keychain.getGenericPassword(options(name))
  } catch (error) {
    const inUse = /multiple DataStores/.test((error as Error).message)
    if (whichPhone() === 'ios' || (inUse && tries >= mostTries)) throw error
    if (!inUse && failures++) {
      const found = await readOrRemove(name).catch(() => false as const)
      if (!found) console.warn('a secret can not be decrypted any more:', name)
      return found
    }
  }
  await new Promise(resolve => setTimeout(resolve, pause))
  return read(name, tries + 1, failures)
}

export const credentials: Credentials = {
  async get(name) {
    const found = await read(name)
    return found ? found.password : null
  },
  async set(name, secret) {
    await Keychain.setGenericPassword(name, secret, options(name))
  },
  async remove(name) {
    await Keychain.resetGenericPassword(options(name))
  },
}
