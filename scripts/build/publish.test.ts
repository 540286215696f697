/*
 * Publishes one version three times into a temporary store: equal scripts replace nothing, another
 * root component does.
 */
import {afterAll, expect, test} from 'vitest'
import {ownStore, publish} from './publish'

const store = await ownStore()
afterAll(store.discard)

test('a release knows whether its version was out with other scripts', async () => {
  const release = async (rootComponent?: string) => {
    const [{replaces}] = await publish(store, {version: '1.0.0', apps: ['RemoteAppEms'], rootComponent})
    return replaces
  }
  // Leaves the archive that the next release is compared with.
  await release()
  expect(await release()).toBe(false)
  expect(await release('./remotes/PlainScreen.tsx')).toBe(true)
})
