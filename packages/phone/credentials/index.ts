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
 * What Android can't decrypt at the second try either counts as none: its keys stay behind when a phone's data moves to
 * a new one. An iPhone only keeps a secret locked until it is first unlocked.
 */
async function read(name: string, tries = 1, failures = 0): ReturnType<typeof Keychain.getGenericPassword> {
  try {
    return await Keychain.getGenericPassword(options(name))
  } catch (error) {
    const inUse = /multiple DataStores/.test((error as Error).message)
    if (whichPhone() === 'ios' || (inUse && tries >= mostTries)) throw error
    if (!inUse && failures++) {
      console.warn('a secret can not be decrypted any more:', name)
      return false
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
