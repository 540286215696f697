/*
 * Renders the bar against a stored version, with the store's answer and the native file check
 * spied on, and looks for the install link. Both tests write the same storage key, so each sets
 * the version it needs before rendering.
 */
import {PACKAGE_VERSION_KEY} from '@tamo/core/storage'
import {emit} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {updateApi} from '@tamo/remote/update-api'
import {apkUpdateBridge, UpdateModule} from '@tamo/remote/updater'
import {act, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {ApkReadyBar} from './ApkReadyBar'

vi.mock('@tamo/remote/versions', () => ({matchesGray: async () => false}))

test('the bar names the version that was downloaded, though the store has moved on', async () => {
  const android = {latestVersion: '9.10.0'} as never
  vi.spyOn(updateApi, 'requestApkConfig').mockResolvedValue({android, ios: android})
  const hasPackage = vi.spyOn(UpdateModule, 'checkLocalApk').mockResolvedValue(true)
  keyValueStore.setItem(PACKAGE_VERSION_KEY, '9.9.9')
  render(<ApkReadyBar />)
  // The event starts a second lookup that supersedes the one from mounting. It doesn't compare
  // with the store's 9.10.0, so 9.9.9 is offered.
  act(() => emit('appDownload', true))
  await screen.findByText('新版本9.9.9已就绪, 点击可安装')

  // A stored version alone isn't enough: once the native check denies the file, the same event
  // takes the bar away.
  hasPackage.mockResolvedValue(false)
  await act(async () => emit('appDownload', true))
  expect(screen.queryByRole('link')).toBeNull()
})

test('a package that is installed is not offered, and the next check deletes it, also by a shorter name', async () => {
  // Store and stored version agree and the file exists, so only the comparison with the running
  // app can withhold the bar.
  const android = {latestVersion: '3.2'} as never
  vi.spyOn(updateApi, 'requestApkConfig').mockResolvedValue({android})
  vi.spyOn(UpdateModule, 'checkLocalApk').mockResolvedValue(true)
  keyValueStore.setItem(PACKAGE_VERSION_KEY, '3.2')
  await act(async () => void render(<ApkReadyBar />))
  expect(screen.queryByRole('link')).toBeNull()
  expect(await apkUpdateBridge.cleanInstalledApkIfNeeded('3.2')).toBe(true)
})
