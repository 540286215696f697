import * as Keychain from 'react-native-keychain'
import type {Credentials} from './types'

const options = (name: string) => ({
  service: `tamo.${name}`,
  accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
})

export const credentials: Credentials = {
  async get(name) {
    const found = await Keychain.getGenericPassword(options(name))
    return found ? found.password : null
  },
  async set(name, secret) {
    await Keychain.setGenericPassword(name, secret, options(name))
  },
  async remove(name) {
    await Keychain.resetGenericPassword(options(name))
  },
}
