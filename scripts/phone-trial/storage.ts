import assert from 'node:assert/strict'

/**
 * An Android phone whose key a system update has damaged, so that nothing is written with it either, and an iPhone that
 * nobody has unlocked yet when the app first reads.
 */
export function storageModules(platform: string) {
  const damaged = platform === 'android'
  // A link has left this page for the next sign-in.
  const link = ['URL_SCHEME_PARAMS', '{"value":{"page":"RemoteAppBase.KitScan"}}'] as const
  const stored = new Map<string, string>([link])
  let key = damaged ? undefined : 'the key of this phone'
  let refused = damaged
  let reads = 0
  let emptied = false

  return {
    RNKeychainManager: {
      async getGenericPasswordForOptions({service}: {service: string}) {
        if (service !== 'tamo.key-value-store') return false
        if (!key || (!damaged && !reads++)) throw new Error('this secret can not be read')
        return {service, username: 'key', password: key}
      },
      async setGenericPasswordForOptions({service}: {service: string}, _name: string, secret: string) {
        if (service !== 'tamo.key-value-store') return {service}
        if (refused) throw new Error('this secret can not be written')
        key = secret
        return {service}
      },
      async resetGenericPasswordForOptions({service}: {service: string}) {
        if (service === 'tamo.key-value-store') refused = false
        return true
      },
    },
    MMKVFactory: {
      deleteMMKV() {
        emptied = true
        return true
      },
      createMMKV({encryptionKey}: {encryptionKey: string}) {
        assert.deepEqual([encryptionKey, emptied], [key, damaged], 'the store was lost, or kept without its key')
        return {
          getString: (key: string) => stored.get(key),
          set: (key: string, text: string) => stored.set(key, text),
          remove: (key: string) => stored.delete(key),
          getAllKeys: () => [...stored.keys()],
        }
      },
    },
  }
}
