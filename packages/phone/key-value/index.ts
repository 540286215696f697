/*
 * Keeps texts in an encrypted MMKV store whose key lies in the credentials. The first operation
 * opens the store and later ones share its promise, so concurrent calls can't make two keys.
 */
import 'react-native-get-random-values'
import {createMMKV, deleteMMKV, type MMKV} from 'react-native-mmkv'
import {credentials} from '../credentials'
import type {KeyValueStore} from './types'

const storeId = 'tamo'
const keyName = 'key-value-store'

async function open(): Promise<MMKV> {
  let key = await credentials.get(keyName)
  if (!key) {
    const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'
    // 256 is a multiple of 64, so each letter is equally likely; a byte of 200 gives 200 % 64 = 8,
    // the letter I.
    key = Array.from(crypto.getRandomValues(new Uint8Array(32)), byte => letters[byte % 64]).join('')
    await credentials.set(keyName, key)
    // What was written under a lost key can't be read, and would spoil what is written now.
    deleteMMKV(storeId)
  }
  return createMMKV({id: storeId, encryptionKey: key, encryptionType: 'AES-256'})
}

let opened: Promise<MMKV> | undefined
const store = () => {
  opened ??= open().catch(error => {
    // A failed opening is forgotten, so that the next operation tries again.
    opened = undefined
    throw error
  })
  return opened
}

export const keyValueStore: KeyValueStore = {
  getItem: async key => (await store()).getString(key) ?? null,
  setItem: async (key, text) => (await store()).set(key, text),
  removeItem: async key => void (await store()).remove(key),
  getAllKeys: async () => (await store()).getAllKeys(),
  clear: async () => (await store()).clearAll(),
}
