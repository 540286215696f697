/*
 * Runs the preloader on fake time against one application whose entry in the shared table is
 * replaced by a mock. It checks that loads running together are shared, what is stored, and how
 * the retries are spaced.
 */
import {keyValueStore} from '@tamo/phone/key-value'
import {network} from '@tamo/phone/network'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {remoteAppsConfig} from '../containers'
import {BundlePreloader} from '.'

const Root = () => null
const importFn = vi.fn(async () => ({default: Root}))

beforeEach(() => {
  vi.useFakeTimers()
  remoteAppsConfig.RemoteAppErp = {importFn}
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const stored = async () => JSON.parse((await keyValueStore.getItem('bundlePreloadStatus')) ?? '{}').RemoteAppErp

test('two preloads of one application load it once; after a restart it has to be loaded again', async () => {
  const preloader = new BundlePreloader()
  // The second call finds the promise of the first, still running.
  expect(await Promise.all([preloader.preloadApp('RemoteAppErp'), preloader.preloadApp('RemoteAppErp')])).toEqual([
    true,
    true,
  ])
  expect(importFn).toHaveBeenCalledTimes(1)
  expect(preloader.getPreloadedComponent('RemoteAppErp')).toBe(Root)
  // The fake clock stands still here, so the timestamps agree. The component is missing from what
  // was stored.
  expect(await stored()).toEqual({loaded: true, loading: false, timestamp: Date.now()})

  const restarted = new BundlePreloader()
  // The stored status says `loaded`, but the new instance has no component.
  await restarted.loadPreloadStatus()
  expect(restarted.isAppPreloaded('RemoteAppErp')).toBe(false)
})

test('without a network it tries four times and keeps the reason', async () => {
  const asked = vi.spyOn(network, 'isConnected').mockResolvedValue(false)
  const preload = new BundlePreloader().preloadApp('RemoteAppErp')
  // The pauses are 2, 4 and 6 seconds, so the fourth attempt is due at exactly 12,000 ms.
  await vi.advanceTimersByTimeAsync(11_999)
  expect(asked).toHaveBeenCalledTimes(3)
  await vi.advanceTimersByTimeAsync(1)
  expect(await preload).toBe(false)
  expect(asked).toHaveBeenCalledTimes(4)
  expect(await stored()).toMatchObject({loaded: false, error: 'Failed to load RemoteAppErp: 无网络连接'})
})
