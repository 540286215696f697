import * as Keychain from 'react-native-keychain'
import {whichPhone} from '../device'
import type {Credentials} from './types'

const options = (name: string) => ({
  service: `tamo.${name}`,
  accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
})

const pause = 500
const mostTries = 10

/** Fails while the key store serves nobody: what it refuses then may still be whole. */
async function tryAnother() {
  const other = options('trial')
  await Keychain.resetGenericPassword(other)
  await Keychain.setGenericPassword('trial', 'trial', other)
  await Keychain.getGenericPassword(other)
}

/**
 * What Android alone refuses time after time counts as none: its keys stay behind when a phone's data moves to a new one,
 * and a system update may damage them. They are removed, or the next secret of the name would be refused, too. A file in
 * use is one that a restart in the same process leaves behind for a moment. An iPhone only keeps a secret locked until it
 * is first unlocked.
 */
async function read(name: string, tries = 1): ReturnType<typeof Keychain.getGenericPassword> {
  try {
    return await Keychain.getGenericPassword(options(name))
  } catch (error) {
    const {message} = error as Error
    const inUse = /multiple DataStores/.test(message)
    // Another key than the one that is gone would never fit.
    const last = tries >= mostTries || /tag verification failed/.test(message)
    if (whichPhone() === 'ios' || (inUse && last)) throw error
    if (!inUse && (last || tries === 2)) await tryAnother()
    if (last) {
      console.warn('a secret can not be decrypted any more:', name)
      await Keychain.resetGenericPassword(options(name))
      return false
    }
  }
  await new Promise(resolve => setTimeout(resolve, pause))
  return read(name, tries + 1)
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
