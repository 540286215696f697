/*
 * Puts the update flow through its paces on mounted components, while server settings, native
 * bridges and application downloads answer from stubs. A test first calls phone() to set the
 * package settings and the package already there, then starts a check, then emits download events
 * or clicks buttons. What came of it is read from the screen, from useUpdateStore and from the
 * calls that the stubs noted. The store and the key-value store start afresh before each test, but
 * results, newcomers and navigationRef belong to the whole module, so a test that changes them
 * tidies up itself.
 */
import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {EnvironmentConfig} from '@tamo/core/settings'
import {PACKAGE_VERSION_KEY} from '@tamo/core/storage'
import {onBackPress} from '@tamo/phone/back-button'
import {emit, on} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {type ApkUpdate, updateApi} from '@tamo/remote/update-api'
import {apkUpdateBridge, hotUpdateBridge} from '@tamo/remote/updater'
import {newcomers} from '@tamo/remote/versions'
import {FloatingHost, showToast} from '@tamo/theme/floating'
import {act, render, screen} from '@testing-library/react'
import {AxiosError} from 'axios'
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {TamoUpdate} from '.'
import {checkAtStart} from './checkAtStart'
import {useUpdateStore} from './store'

/**
 * Unless a test says otherwise, a check finds one application freshly downloaded. With the
 * 'normal' publish set in beforeEach, afterDownloads turns that into 'offer restart'.
 */
const results = vi.fn(async () => [{name: 'remote-app-erp', result: '下载成功'}])
vi.mock('@tamo/remote/versions', async original => ({
  ...(await original<object>()),
  matchesGray: async () => false,
  // Vitest lifts vi.mock above the constants, so results is read only when the function is called;
  // passing it directly would touch it before it exists.
  updateAllRemoteApp: () => results(),
}))

const {phone: knobs} = globalThis as unknown as {phone: {pressBack(): void; setNetwork(on: boolean): void}}

/**
 * For an app version from 3.0.0 up to, but not including, 99.0.0, packageUpdate offers this update
 * without forcing it. Raising minVersion above the app's version forces it, and lowering
 * latestVersion to 1.0.0 takes the package out of play.
 */
const outdated: ApkUpdate = {
  updateUrl: 'http://localhost/tamo.apk',
  latestVersion: '99.0.0',
  minVersion: '3.0.0',
  silentVersions: [],
  silentUserIds: [],
}

/**
 * Has to run before the check, which would otherwise meet the real API and bridge. packageOf is
 * the version noted for the package on the phone, and it also decides whether checkLocalApk finds
 * one.
 */
function phone({config = {}, packageOf = ''} = {}) {
  keyValueStore.setItem(PACKAGE_VERSION_KEY, packageOf)
  const android = {...outdated, ...config}
  vi.spyOn(updateApi, 'requestApkConfig').mockResolvedValue({android, ios: android})
  const hasPackage = vi.spyOn(apkUpdateBridge, 'checkLocalApk').mockResolvedValue(Boolean(packageOf))
  // Clearing changes the later answer of checkLocalApk to false, so a flow that looks again after
  // deleting finds no package.
  return {
    clear: vi
      .spyOn(apkUpdateBridge, 'clearApk')
      .mockImplementation(async () => void hasPackage.mockResolvedValue(false)),
    download: vi.spyOn(apkUpdateBridge, 'downloadApk').mockResolvedValue(),
    install: vi.spyOn(apkUpdateBridge, 'installApk').mockResolvedValue(),
  }
}

beforeEach(() => {
  // Comes first, because the spies set below and in phone() would be undone by a later restore.
  vi.restoreAllMocks()
  keyValueStore.clear()
  // The second argument replaces the whole state instead of merging into it, so nothing of the
  // previous test remains.
  useUpdateStore.setState(useUpdateStore.getInitialState(), true)
  vi.spyOn(updateApi, 'requestBundleConfig').mockResolvedValue({'remote-app-erp': {publish: 'normal'}})
  // TamoUpdate is mounted twice on purpose of the queries: getByText and findByText fail on two
  // matches, so they also prove that a dialog is drawn once.
  render(
    <>
      <TamoUpdate />
      <TamoUpdate />
      <FloatingHost />
    </>,
  )
})

const check = (mode?: string) => act(async () => void (await TamoUpdate.triggerCheckUpdate(true, false, mode)))

test('a forced update has no way out, and no offer to restart takes its place', async () => {
  // Forced outranks publish 'silent', so the dialog shows even in a quiet check. The downloaded
  // application asks for a restart as well, but offerRestart returns early while a dialog without
  // cancel is open.
  phone({config: {minVersion: '98.0.0', publish: 'silent'}})
  await check('noDialog')
  expect(await screen.findByText('检测到新版本99.0.0，请下载安装')).toBeTruthy()
  expect(screen.queryByText('取消')).toBeNull()

  const home = vi.fn(() => true)
  // This handler is registered after the dialog's, and the press must still not reach it. It is
  // released before the expectation, so that a failure leaves no handler behind.
  const release = onBackPress(home)
  act(() => knobs.pressBack())
  release()
  expect(home).not.toHaveBeenCalled()

  await act(async () => screen.getByText('直接下载').click())
  expect(screen.queryByText('后台下载')).toBeNull()
  await act(async () => emit('downloadProgress', {progress: 100, totalSize: 12.5}))
})

test('a forced update that can not be drawn has no way out either', async () => {
  phone({config: {minVersion: '98.0.0'}})
  await check('noDialog')
  await screen.findByText('直接下载')
  // React throws on a plain object as a child, which makes drawing the dialog fail and brings up
  // the fallback.
  act(() => useUpdateStore.setState({status: 'ApkDownload', buildVersion: {} as never}))
  expect([screen.queryByText('取消'), screen.queryByText('浏览器下载')]).toEqual([null, expect.anything()])
  // The version is mended before the retry, since drawing it again would throw again.
  act(() => useUpdateStore.setState({buildVersion: '99.0.0'}))
  await act(async () => screen.getByText('重试').click())
  screen.getByText('发现新版本')
  expect(screen.queryByText('重试')).toBeNull()
})

test('a forced update is still there when the person leaves the installer', async () => {
  // minVersion is a number here, not a string, and must still force the update. installApk
  // resolves at once, as when the person comes back without having installed anything.
  const {install} = phone({packageOf: '99.0.0', config: {minVersion: 99}})
  await check('noDialog')
  expect(install).toHaveBeenCalledOnce()
  expect(await screen.findByText('直接安装')).toBeTruthy()
})

test('an update that can wait makes room for the offer to restart', async () => {
  phone()
  const restart = vi.spyOn(hotUpdateBridge, 'restartApp').mockReturnValue()
  await check()
  const button = await screen.findByText('直接重启')
  act(() => button.click())
  expect(restart).toHaveBeenCalledOnce()
  expect(screen.queryByText('新版本已就绪，是否直接重启?')).toBeNull()
})

// The columns are the mode, the pages open when the check starts, those open when it ends, and the
// expected restarts.
test.each([
  ['before the first page stands', 'noDialog', [], [], 1],
  ['on the home', 'noDialog', ['home'], ['home'], 1],
  ['where it was asked for', 'dialog', ['home', 'versions'], ['home', 'versions'], 1],
  ['with a page open, and is offered instead', 'noDialog', ['home', 'order'], ['home', 'order'], 0],
  ['on a page opened since, and is offered instead', 'dialog', ['home', 'versions'], ['home', 'versions', 'order'], 0],
])('a forced release restarts the app %s', async (_, mode, asked, answered, restarts) => {
  phone({config: {latestVersion: '1.0.0'}})
  vi.spyOn(updateApi, 'requestBundleConfig').mockResolvedValue({'remote-app-erp': {publish: 'force'}})
  let pages: string[] = asked
  const getRootState = () => ({routes: pages.map(key => ({key}))})
  // getRootState reads pages at each call, so the assignment after the check has started acts as
  // navigation during the check.
  navigationRef.current = {isReady: () => pages.length > 0, getRootState} as never
  onTestFinished(() => {
    navigationRef.current = null
  })
  const restart = vi.spyOn(hotUpdateBridge, 'restartApp').mockReturnValue()
  const checked = check(mode)
  pages = answered
  await checked
  // Either the app restarts or the dialog is open, never both: one restart goes with isShow false,
  // none with true.
  expect([restart.mock.calls.length, useUpdateStore.getState().isShow]).toEqual([restarts, !restarts])
})

test('where each start finds a forced release, the app restarts by itself once in ten minutes, if it can note that', async () => {
  phone({config: {latestVersion: '1.0.0'}})
  vi.spyOn(updateApi, 'requestBundleConfig').mockResolvedValue({'remote-app-erp': {publish: 'force'}})
  const restart = vi.spyOn(hotUpdateBridge, 'restartApp').mockReturnValue()
  const start = Date.now()
  const restartsAt = async (minute: number, mode = 'noDialog') => {
    restart.mockClear()
    vi.spyOn(Date, 'now').mockReturnValue(start + minute * 60_000)
    await check(mode)
    return restart.mock.calls.length
  }
  expect(await restartsAt(0)).toBe(1)
  // Signing out must not remove the note of the last restart, or minute 9 would restart again.
  await act(() => authModel.logout())
  expect([await restartsAt(9), useUpdateStore.getState().isShow]).toEqual([0, true])
  // A restart asked for by hand ignores the ten minutes and does not renew them: minute 11 counts
  // from minute 0, not from 9. At minute -60 the clock has been set back, and a note from the
  // future must not block the restart.
  expect([await restartsAt(9, 'dialog'), await restartsAt(11), await restartsAt(-60)]).toEqual([1, 1, 1])

  useUpdateStore.setState({isShow: false})
  vi.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('full'))
  // Minute 30 is far from every noted restart, so only the failing write holds the app back.
  // Restarting without a note could repeat at each start.
  expect([await restartsAt(30), useUpdateStore.getState().isShow]).toEqual([0, true])
})

test('a restart that was put off is offered again to whoever asks for updates', async () => {
  phone({config: {latestVersion: EnvironmentConfig.appVersion}})
  await check()
  act(() => screen.getByText('取消').click())
  // The second check downloads nothing new, so the dialog can only come from the restart still
  // pending, and it takes the place of the message that all is up to date.
  results.mockResolvedValueOnce([{name: 'remote-app-erp', result: '已是最新版本'}])
  await check()
  expect([useUpdateStore.getState().isShow, screen.queryByRole('alert')]).toEqual([true, null])
})

test('a silent update shows nothing, also when its package has arrived', async () => {
  const {download} = phone({config: {publish: 'silent', skipBundleUpdate: true}})
  const arrived = vi.fn()
  on('appDownload', arrived)
  await check('noDialog')
  expect(download).toHaveBeenCalledOnce()
  act(() => emit('downloadProgress', {progress: 40, totalSize: 12.5}))
  expect(useUpdateStore.getState()).toMatchObject({downloadProgress: 40, totalSize: '12.5 MB'})
  expect(arrived).not.toHaveBeenCalled()
  await act(async () => emit('downloadProgress', {progress: 100, totalSize: 12.5}))
  expect(arrived).toHaveBeenCalledWith(true)
  expect(useUpdateStore.getState()).toMatchObject({isDownloadComplete: true, isShow: false})
})

test('a download that breaks off offers another try', async () => {
  const {download} = phone({config: {skipBundleUpdate: true}})
  await check()
  const button = await screen.findByText('直接下载')
  // Fake timers start only after findByText, which waits by real ones.
  vi.useFakeTimers()
  await act(async () => button.click())
  expect(screen.getByText('正在更新中，请保持手机屏幕常亮...')).toBeTruthy()
  // No progress event follows the click, and after three seconds of silence the dialog offers
  // another try.
  await act(() => vi.advanceTimersByTimeAsync(3000))
  await act(async () => screen.getByText('重新下载').click())
  expect(download).toHaveBeenCalledTimes(2)
  vi.useRealTimers()
})

test('a package that is there goes to the installer, or is offered to whoever asks', async () => {
  const {install} = phone({packageOf: '99.0.0', config: {skipBundleUpdate: true}})
  await check('noDialog')
  expect(install).toHaveBeenCalledOnce()
  expect(useUpdateStore.getState().isShow).toBe(false)
  await check()
  expect(await screen.findByText('直接安装')).toBeTruthy()
})

test('the package of another version is deleted, also one that arrives later', async () => {
  const {install, clear} = phone({packageOf: '98.0.0', config: {skipBundleUpdate: true}})
  await check('noDialog')
  expect(clear).toHaveBeenCalledOnce()
  expect(install).not.toHaveBeenCalled()
  // Forgets the first deletion but keeps the stub, so the next expectation counts only what the
  // arriving package causes.
  clear.mockClear()
  await act(async () => emit('downloadProgress', {progress: 100, totalSize: 12.5}))
  expect(clear).toHaveBeenCalled()
  expect(await screen.findByText('直接下载')).toBeTruthy()
})

// A 404 for the bundle settings passes without a message, while a 500 is told. The downloaded
// application is offered in both cases.
test.each([
  [404, false],
  [500, true],
])('the restart is offered though its settings answer %i', async (status, told) => {
  phone({config: {latestVersion: EnvironmentConfig.appVersion}})
  const failure = Object.assign(new AxiosError(), {response: {status}})
  vi.spyOn(updateApi, 'requestBundleConfig').mockRejectedValue(failure)
  await check()
  expect(await screen.findByText('直接重启')).toBeTruthy()
  expect(Boolean(screen.queryByRole('alert'))).toBe(told)
})

test.each([
  ['a quiet check', 'noDialog', null],
  ['one by hand', 'dialog', '直接重启'],
])(
  'of an application that comes for the first time, %s offers a restart only to whoever asked',
  async (_, mode, offer) => {
    phone({config: {latestVersion: EnvironmentConfig.appVersion}})
    newcomers.add('remote-app-erp')
    onTestFinished(() => newcomers.clear())
    await check(mode)
    expect(screen.queryByText('直接重启')?.textContent ?? null).toBe(offer)
  },
)

test('a check tells that it runs until it has ended, whatever else is told meanwhile', async () => {
  phone({config: {latestVersion: EnvironmentConfig.appVersion}})
  let end = (_: Awaited<ReturnType<typeof results>>) => {}
  results.mockReturnValueOnce(
    new Promise(done => {
      end = done
    }),
  )
  vi.useFakeTimers()
  // Not awaited here, because it cannot finish before end is called below.
  const asked = TamoUpdate.triggerCheckUpdate()
  const told = async (after: number) => {
    await act(() => vi.advanceTimersByTimeAsync(after))
    return screen.queryByRole('alert')?.textContent
  }
  expect(await told(61_000)).toBe('正在检查更新...')
  showToast('网络不给力')
  // Another message takes the place of the running one only for its own time; then the running one
  // returns.
  expect([await told(100), await told(2500)]).toEqual(['网络不给力', '正在检查更新...'])
  end([{name: 'remote-app-erp', result: '已是最新版本'}])
  expect([await told(0), await told(5000)]).toEqual(['已是最新版本', undefined])
  await asked
  vi.useRealTimers()
})

test('while the check at the start runs, the end of a gap fetches the applications anew, and nothing else', async () => {
  const {install} = phone({packageOf: '99.0.0'})
  const fetches: ((found: Awaited<ReturnType<typeof results>>) => void)[] = []
  results.mockClear()
  onTestFinished(() => void results.mockReset())
  results.mockImplementation(() => new Promise(done => fetches.push(done)))
  const end = (place: number, ...found: {name: string; result: string}[]) => act(async () => fetches[place](found))
  // The short real wait gives a fetch that the returning network might start the time to show up.
  const gap = async () => {
    knobs.setNetwork(false)
    knobs.setNetwork(true)
    await new Promise(done => setTimeout(done, 20))
  }
  const checked = vi.fn()
  checkAtStart().then(checked)
  await vi.waitFor(() => expect(fetches).toHaveLength(1))
  await gap()
  await end(0)
  await gap()
  // The first gap has led to the second fetch. The second gap came while that one was running, so
  // its fetch has to wait. The installer was still opened only once.
  expect([fetches.length, install.mock.calls.length, checked.mock.calls.length]).toEqual([2, 1, 0])

  const news = {name: 'remote-app-erp', result: '下载成功'}
  await end(1, news)
  await screen.findByText('直接重启')
  act(() => screen.getByText('取消').click())
  await vi.waitFor(() => expect(fetches).toHaveLength(3))
  await end(2, news)
  await vi.waitFor(() => expect(checked).toHaveBeenCalled())
  // The third fetch brings the same news, but the offer was already dismissed and does not return.
  expect(screen.queryByText('直接重启')).toBeNull()
  await gap()
  expect(fetches).toHaveLength(3)
})

test('a look for the red dot leaves alone what is offered, and a package that is on its way', async () => {
  // 9.10.0 is newer than 9.9.9 only when the parts are compared as numbers. Had the look written
  // 9.10.0 into the store, the arriving 9.9.9 would count as another version and be deleted.
  const {clear} = phone({config: {latestVersion: '9.10.0'}, packageOf: '9.9.9'})
  useUpdateStore.setState({buildVersion: '9.9.9'})
  expect(await TamoUpdate.checkUpdateForRedDot()).toBe(true)
  await act(async () => emit('downloadProgress', {progress: 100, totalSize: 12.5}))
  expect(useUpdateStore.getState()).toMatchObject({buildVersion: '9.9.9', isDownloadComplete: true})
  expect(clear).not.toHaveBeenCalled()
})

test('a reviewer gets no update at all', async () => {
  phone({config: {silentUserIds: [''], minVersion: '9.0.0'}})
  results.mockClear()
  await check()
  expect(results).not.toHaveBeenCalled()
  expect(await TamoUpdate.checkUpdateForRedDot()).toBe(false)
})
