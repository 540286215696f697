/*
 * Checks which address a script gets and when the version of its application is announced in the
 * global table. The versions module is a mock that knows one application, and its preparing steps
 * do nothing.
 */
import {beforeEach, expect, test, vi} from 'vitest'
import {resolveScript} from '.'

const versions: Record<string, string> = {'remote-app-sds': '1.4.2'}
vi.mock('../versions', () => ({
  getRemoteAppVersion: async (app: string) => versions[app] ?? null,
  firstDownload: async () => {},
  latestFirst: async () => {},
  noteStart: async () => {},
}))

beforeEach(() => {
  // Set anew for each test, since resolving an entry adds to it.
  globalThis.remoteAppVersion = {'remote-app-erp': '1.0.0'}
})

const folder = 'file:///documents/rn-bundles/remote-app-sds/generated/android'

test('the entry of an application is announced with its version, a further script is not', async () => {
  // Asked before the entry, to show that a further script leaves the table as it was.
  expect(await resolveScript('1234', 'RemoteAppSds')).toBe(`${folder}/1234.chunk.bundle`)
  expect(globalThis.remoteAppVersion).toEqual({'remote-app-erp': '1.0.0'})
  expect(await resolveScript('RemoteAppSds')).toBe(`${folder}/RemoteAppSds.container.bundle`)
  expect(globalThis.remoteAppVersion).toEqual({'remote-app-erp': '1.0.0', 'remote-app-sds': '1.4.2'})
})

test('an application that runs gets further scripts though nobody can tell its version', async () => {
  // The mock has no version for this application; it comes from the global table.
  expect(await resolveScript('1234', 'RemoteAppErp')).toContain('/remote-app-erp/generated/android/1234.chunk.bundle')
})

test.each([
  ['without a version', 'RemoteAppBi', undefined],
  ['from another folder', '../../remote-app-erp/generated/android/1', 'RemoteAppSds'],
])('a script %s has no address', async (_, script, container) => {
  // The second row names an application with a known version, so it is the path in the script that
  // is refused.
  await expect(resolveScript(script, container)).rejects.toThrow(`无法解析 ${script} 的 URL`)
})
