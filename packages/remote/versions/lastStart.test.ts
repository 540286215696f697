/*
 * Plays two starts of the app in one process and checks what the second learns of the first. The
 * note under START_KEY outlives a start while module state must not, so each start imports the
 * modules anew.
 */
import {START_KEY} from '@tamo/core/storage'
import {keyValueStore} from '@tamo/phone/key-value'
import {expect, test, vi} from 'vitest'

/** A fresh start brings fresh knobs. */
const leave = () =>
  (globalThis as unknown as {phone: {setAppState(state: 'background'): void}}).phone.setAppState('background')

async function start() {
  vi.resetModules()
  const [{lastStartFailed, noteStart}] = await Promise.all([import('./lastStart'), import('@tamo/phone/restart')])
  const failed = await lastStartFailed()
  await noteStart()
  return failed
}

test.each([
  ['ended at once', true, () => {}],
  ['was left', false, leave],
  ['ended by a restart', false, () => dispatchEvent(new Event('pagehide'))],
  ['went on', false, () => vi.advanceTimersByTime(15_000)],
])('a start that %s has failed: %s', async (_, failed, end) => {
  // The 15-second trial has to be set under fake timers, so that a case can move the clock past
  // it.
  vi.useFakeTimers()
  await start()
  end()
  vi.useRealTimers()
  expect(await start()).toBe(failed)
  // The second start has left its own note, which would make the next case begin after a failed
  // start.
  await keyValueStore.removeItem(START_KEY)
})

test('after a start that failed, an application runs in the version that the check brings, which needs no restart', async () => {
  await keyValueStore.setItem(START_KEY, 'running')
  vi.resetModules()
  const [{resolveScript}, {newcomers, underCheck, updateAllRemoteApp}, {hotUpdateBridge}, {updateApi}] =
    await Promise.all([import('../resolver'), import('.'), import('../updater'), import('../update-api')])
  const files = {version: {'remote-app-sms': {prod: 'repaired'}}, grayRules: {}}
  let installed = 'broken'
  let running = ''
  vi.spyOn(updateApi, 'requestGrayJson').mockImplementation(async name => files[name] as never)
  vi.spyOn(hotUpdateBridge, 'getInstalledRemoteVersion').mockImplementation(async () => installed)
  vi.spyOn(hotUpdateBridge, 'downloadRemote').mockImplementation(async () => {
    installed = 'repaired'
    return '下载成功'
  })
  vi.spyOn(hotUpdateBridge, 'holdRemote').mockImplementation(async () => {
    running = installed
  })
  // The check is registered at once but asks only after 50 ms, so the application is opened before
  // its plan is known. Without the wait, holdRemote would note 'broken'.
  underCheck(new Promise(done => setTimeout(done, 50)).then(updateAllRemoteApp))
  await resolveScript('RemoteAppSms')
  expect([running, ...newcomers]).toEqual(['repaired', 'remote-app-sms'])
})
