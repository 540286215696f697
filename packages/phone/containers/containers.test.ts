/*
 * Checks that a failed load of a remote application doesn't stick: the next load must ask the
 * resolver again. The native script manager is replaced by one that puts a ready container on the
 * global object, and the bundler's sharing globals are stubbed.
 */
import {ScriptManager} from '@callstack/repack/client'
import {expect, test, vi} from 'vitest'
import type {ContainerLoader} from './types'

const phone = vi.hoisted(() => ({
  async loadScript(name: string) {
    Object.assign(globalThis, {[name]: {init() {}, get: () => () => ({default: 'chat'})}})
  },
  async invalidateScripts() {},
}))
vi.mock('react-native', () => ({TurboModuleRegistry: {get: () => phone}}))

test('on a phone an application is looked for again when it is wanted again', async () => {
  Object.assign(globalThis, {
    __webpack_require__: {repack: {shared: {enqueuedResolvers: []}}},
    __webpack_init_sharing__() {},
    __webpack_share_scopes__: {default: {}},
  })
  ScriptManager.init()
  const {containerLoader} = await vi.importActual<{containerLoader: ContainerLoader}>('./index.ts')
  containerLoader.offerRooms(async () => ({default: {}}))
  // The first answer fails and later ones succeed, so the second load passes only if the resolver
  // is really called again.
  const resolve = vi.fn().mockRejectedValueOnce(new Error('no network')).mockResolvedValue('file:///chat')
  containerLoader.setResolver('RemoteAppIm', resolve)
  await expect(containerLoader.load('RemoteAppIm')).rejects.toThrow('no network')
  expect(await containerLoader.load('RemoteAppIm')).toEqual({default: 'chat'})
})
