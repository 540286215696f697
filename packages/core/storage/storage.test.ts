/*
 * Drives the storage helpers against the real key-value module, emptied before each test, and
 * compares what they return with the text underneath. The session module is imported for its
 * effect alone: `signOut` calls `logout` through `globalThis.authModel` and skips it where that is
 * unset.
 */
import '@tamo/core/session'
import {keyValueStore} from '@tamo/phone/key-value'
import {beforeEach, expect, test} from 'vitest'
import {getToken, jsonStorage, saveToken, signOut, TAMOStorage} from './index'

beforeEach(() => keyValueStore.clear())

test('wraps values in the form that remote applications read', async () => {
  TAMOStorage.setItem('flag', true)
  expect(await keyValueStore.getItem('flag')).toBe('{"value":true}')
  expect(await TAMOStorage.getItem('flag')).toBe(true)
  expect(await TAMOStorage.getItem('absent')).toBeUndefined()
})

test('keeps both of two changes of one record made at once', async () => {
  // Both changes start before either has finished. If each read the old record and wrote it back
  // whole, the later write would drop the other's key.
  await Promise.all([TAMOStorage.setModuleItem('record', 'a', 1), TAMOStorage.setModuleItem('record', 'b', 2)])
  expect(await TAMOStorage.getItem('record')).toEqual({a: 1, b: 2})
})

test('hands out a waiting link once', async () => {
  TAMOStorage.setUrlSchemeParams({page: 'RemoteAppBpm.OA_H5_PAGE'})
  expect(await TAMOStorage.hasUrlSchemeParams()).toBe(true)
  expect(await TAMOStorage.getAndRemoveUrlSchemeParams()).toEqual({page: 'RemoteAppBpm.OA_H5_PAGE'})
  expect(await TAMOStorage.getAndRemoveUrlSchemeParams()).toBeUndefined()
})

test('the token record holds only what is filled, and goes at sign-out', async () => {
  // The number 0 is a filled value and stays, while the empty text is dropped.
  saveToken({currentToken: 'c', userId: 0, accessToken: ''})
  await jsonStorage.setItem('_tamo_userInfo', {store_info: {}})
  expect(await getToken()).toEqual({currentToken: 'c', userId: 0})
  await signOut()
  expect(await getToken()).toEqual({})
  expect(await jsonStorage.getItem('_tamo_userInfo')).toBeUndefined()
})
