/*
 * Tests the page operations as a page would use them: all tests but the last mount the hook
 * through `openPage`, call operations by name and check the simulated phone or the messages sent
 * back. Landscape, status bar and screenshot permission are shared by the open pages, so several
 * tests stack pages to see what a closing one leaves behind. The last test works on
 * `ScreenShotCtr` directly, against a test server.
 */
import * as navigation from '@tamo/core/navigation'
import {ScreenShotCtr} from '@tamo/core/screenshots'
import {settings} from '@tamo/core/settings'
import {authModel} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {copied} from '@tamo/phone/clipboard/copied.web'
import * as device from '@tamo/phone/device'
import {hasDialler} from '@tamo/phone/dialler/installed.web'
import {AMapSdk} from '@tamo/phone/location'
import {landscape} from '@tamo/phone/orientation/landscape.web'
import {setPermission} from '@tamo/phone/permissions/states.web'
import {screenshotsAllowed} from '@tamo/phone/screenshot/allowed.web'
import {lastNativeCall} from '@tamo/phone/simulator/nativeCall.web'
import {statusBarLook} from '@tamo/phone/status-bar/look.web'
import {FloatingHost, Place} from '@tamo/theme/floating'
import {act, render, renderHook, screen} from '@testing-library/react'
import {afterEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {useStatusBar} from '../useStatusBar'
import {usePageOperations} from '.'

afterEach(() => {
  // Spies such as the iPhone one, and fake timers, would otherwise carry over into the next test.
  vi.restoreAllMocks()
  vi.useRealTimers()
})

/**
 * Mounts the hook as one open page and returns the means to drive it. `show` puts the page out of
 * view or back without unmounting it; the rerender is needed because `shown` is a plain variable,
 * not state.
 */
function openPage() {
  const heard = vi.fn()
  render(<FloatingHost />)
  let shown = true
  const {result, rerender, unmount} = renderHook(
    () => usePageOperations({url: '', sendMessageToH5: heard, close() {}, statusBar: useStatusBar(true)}),
    {wrapper: ({children}) => <Place shown={shown}>{children}</Place>},
  )
  function show(inView: boolean) {
    shown = inView
    rerender()
  }
  // `result.current` is read at call time, so the operations of the latest render are used, and
  // `act` waits for async ones before the test goes on.
  const ask = (method: string, data?: unknown) => act(async () => void (await result.current.operations[method](data)))
  return {ask, heard, show, unmount}
}

const picked = {longitude: 113.9, latitude: 22.5, name: '荔香广场', address: '高新南一道12号'}

const onIos = () => vi.spyOn(device, 'whichPhone').mockReturnValue('ios')

test('the screen turns for 90 and 0 only, toggles from how it is held, and is put back when the page closes', async () => {
  vi.useFakeTimers()
  const {ask, unmount} = openPage()
  // The first entry turns the phone and the rest must leave it so: 45 is parsed but ignored, while
  // null, the empty text and missing data parse to NaN rather than 0.
  for (const data of [{dir: '90'}, {dir: 90}, {dir: 45}, {dir: null}, {dir: ''}, undefined]) {
    await ask('rotatePage', data)
    expect([landscape.get(), statusBarLook.get().hidden]).toEqual([true, true])
  }
  // Turned from outside the page, so the toggle must start from how the phone is held, not from
  // what the page last asked for.
  landscape.set(false)
  await ask('changeOrientation')
  expect(landscape.get()).toBe(true)

  await ask('screenShotDisEnable')
  await ask('setStatusBarDefault')
  await ask('setStatusBarTranslucent')
  unmount()
  // The status bar change delayed by 500 ms is still pending at the unmount, which clears it;
  // running the timers lets anything left over act before the check.
  vi.runAllTimers()
  expect([landscape.get(), screenshotsAllowed.get()]).toEqual([false, true])
  expect(statusBarLook.get()).toMatchObject({hidden: false, style: 'dark-content', color: 'transparent'})
})

// The columns are what the lower pages ask for from the bottom up, what the covering page asks
// for, and whether the uncovered page is then in landscape. In the last row the pages ask for 90,
// 0 and 90, so closing the top one gives upright and closing the middle one gives landscape.
test.each([
  ['which turns nothing', [90], undefined, true],
  ['upright', [90], 0, true],
  ['in landscape', [0], 90, false],
  ['in landscape, as the lowest of three', [90, 0], 90, false],
])('a page that lay under one %s is held as it was', async (_, below, above, isLandscape) => {
  const state = () => [landscape.get(), statusBarLook.get().hidden]
  // The uncovered page may come into view before or after the closing one unmounts, and both
  // orders must end alike.
  for (const comesFirst of [true, false]) {
    const pages: ReturnType<typeof openPage>[] = []
    for (const dir of [...below, above]) {
      pages.at(-1)?.show(false)
      pages.push(openPage())
      await pages.at(-1)?.ask('rotatePage', {dir})
    }
    // By the person.
    landscape.set(!isLandscape)
    const closing = pages.pop()
    closing?.show(false)
    if (comesFirst) pages.at(-1)?.show(true)
    closing?.unmount()
    if (!comesFirst) pages.at(-1)?.show(true)
    expect(state()).toEqual([isLandscape, isLandscape])

    pages.pop()?.unmount()
    pages.at(-1)?.show(true)
    // A page is left here only in the row of three, and it asked for 90; with none left the phone
    // is upright.
    expect(state()).toEqual(Array(2).fill(pages.length > 0))
    pages.pop()?.unmount()
    expect(state()).toEqual([false, false])
  }
})

test('a page that closes under one in landscape leaves that alone', async () => {
  const [below, above] = [openPage(), openPage()]
  await above.ask('rotatePage', {dir: 90})
  // Closing asks what the remaining pages want, and the upper one still wants landscape.
  below.unmount()
  expect(landscape.get()).toBe(true)
  above.unmount()
  expect(landscape.get()).toBe(false)
})

test('a page that closes leaves screenshots forbidden for the one below', async () => {
  const [below, above] = [openPage(), openPage()]
  await below.ask('screenShotDisEnable')
  await above.ask('screenShotEnable')
  expect(screenshotsAllowed.get()).toBe(true)
  // `close` does nothing in `openPage`, so the page stays mounted after `backRN` and releases its
  // hold a second time when unmounted. The ban from the page below must survive both.
  await above.ask('backRN')
  above.unmount()
  expect(screenshotsAllowed.get()).toBe(false)
  below.unmount()
  expect(screenshotsAllowed.get()).toBe(true)
})

// Coordinates in the request, even empty ones, tie its name and address to the old place, so the
// picked ones replace them while `field` survives. Without coordinates the request's own name and
// address win.
test.each([
  [
    {field: 'a', longitude: 1, latitude: 2, name: 'old', address: 'old'},
    {field: 'a', ...picked},
  ],
  [{longitude: '', latitude: '', name: '', address: ''}, picked],
  [
    {name: 'own', address: 'own', mark: 7},
    {...picked, name: 'own', address: 'own', mark: 7},
  ],
])('a place picked for %j is the one that the page hears', async (request, answer) => {
  const open = vi.spyOn(navigation, 'openRoute').mockReturnValue(undefined as never)
  const {ask, heard} = openPage()
  await ask('selectMap', request)
  const {onSelect, ...shown} = open.mock.calls[0][1] as {onSelect(place: object): void}
  expect(shown).toEqual(request)
  onSelect(picked)
  expect(heard.mock.calls).toEqual([['getSeletPointResult', answer]])
})

test('a shared text has the form of its phone', async () => {
  const {ask} = openPage()
  // Title and content are missing and count as empty texts, so the two separators of two newlines
  // each make four before the address.
  await ask('share', {url: 'https://a.example'})
  expect(lastNativeCall.get()?.record).toEqual({message: '\n\n\n\nhttps://a.example'})
  onIos()
  await ask('share', {title: '题', content: '文', url: 'https://a.example'})
  expect(lastNativeCall.get()?.record).toEqual({message: '题文\nhttps://a.example'})
})

test('a number opens in the dialler, and is copied where there is none', async () => {
  const {ask} = openPage()
  await ask('openTellCall', 10086)
  expect(lastNativeCall.get()).toMatchObject({record: 'tel:10086'})
  hasDialler.set(false)
  await ask('openTellCall', 10010)
  await screen.findByText('该设备不支持跳转，电话号码10010已复制')
  expect(copied.get()).toBe('10010')
})

// Each row gives the permission, the raw answer of the location service and what the page hears.
// The last row shows that a failed address lookup still leaves the coordinates, with `t` as
// latitude and `u` as longitude.
test.each([
  ['no permission', false, '{}', {adcode: '110000', city: '北京'}],
  ['an answer that is not JSON', true, '{"t":22', null],
  ['the location service switched off', true, '{"q":"缺少定位权限"}', null],
  ['an unreadable address', true, '{"t":22,"u":113}', {latitude: 22, longitude: 113}],
])('the page hears its position with %s', async (_, granted, answer, place) => {
  setPermission('location', granted ? 'granted' : 'denied')
  vi.spyOn(AMapSdk, 'getLocation').mockResolvedValue(answer)
  vi.spyOn(AMapSdk, 'reverseGeocode').mockResolvedValue('<html>')
  const {ask, heard} = openPage()
  await ask('getCurrentPosition')
  expect(heard.mock.calls).toEqual([['currentPositionResult', place]])
})

test('the screenshot lists match an id written as text, and outlast a cut file', async () => {
  // Breaks the JSON off inside a string for paths under `/cut/`, and returns undefined for the
  // others.
  const cut = ({path}: {path: string}) => (path.startsWith('/cut/') ? {body: '[{"pa'} : undefined)
  const services = await servicesForTest({more: [cut]})
  const signIn = {loginType: 'idaas_password', company_id: 1001, account: 'zhouhm', password: 'tamo1234'} as const
  await authModel.onePassIdaasLogin(signIn)
  ScreenShotCtr.getScreenShotInfo()
  await vi.waitUntil(ScreenShotCtr.checkUseScreenShotEnable)
  // The good list must be stored before the address is switched, or there would be nothing to
  // outlast the cut file.
  await vi.waitUntil(() => jsonStorage.getItem('ScreenShotDisablePageKey'))

  Object.assign(settings, {screenshotPolicyUrl: `${services.url}/cut`})
  ScreenShotCtr.getScreenShotInfo()
  // A cut file should leave nothing behind to wait for, so a fixed 300 ms gives the request time
  // to end.
  await new Promise(resolve => setTimeout(resolve, 300))
  const answers = await Promise.all(['/salary/detail', '/other', ''].map(ScreenShotCtr.checkPageScreenShotEnable))
  expect(answers).toEqual([false, true, true])
  await services.close()
})
