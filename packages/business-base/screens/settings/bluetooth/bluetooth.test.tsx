/*
 * Runs the three Bluetooth pages against the simulated devices of around.web, with fake timers in
 * place of real search times. `open` mounts a page, `tap` and `flip` act on it and let time pass,
 * and `rows` reads the listed devices. The stored keys are written directly where a test needs
 * what another page would have left behind.
 */
import {NavigationContainer} from '@react-navigation/native'
import {jsonStorage} from '@tamo/core/storage'
import {bluetooth} from '@tamo/phone/bluetooth'
import {awayDevices, bluetoothOn, nearDevices, refusingDevices} from '@tamo/phone/bluetooth/around.web'
import {HoldBluetooth} from '@tamo/phone/bluetooth-scale'
import type {BluetoothScaleModule} from '@tamo/phone/bluetooth-scale/types'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ComponentType} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import devicePermissions from '../../../device-permissions'
import {blueSetting} from '../../../printing/blueSetting'
import {BlueConnect, ScalePage, ScannerPage} from '.'
import {printerGroups} from './devices'

const [scale] = nearDevices.filter(({kind}) => kind === 'scale')

// The switches live in localStorage and toasts outside the page, so both would leak into the next
// test.
beforeEach(() => {
  vi.useFakeTimers()
  localStorage.clear()
  floating.closeAll()
})
afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

/**
 * The async variant also lets promises settle between timers; with 0 it runs only what is already
 * due.
 */
const pass = (time = 0) => act(() => vi.advanceTimersByTimeAsync(time))
/**
 * Device rows alone have the checkbox role, so the switch and the search button stay out.
 */
const rows = () => screen.queryAllByRole('checkbox').map(row => row.textContent)

/**
 * FloatingHost draws the toasts and questions that the tests look for. The pass at the end lets
 * the page's opening effects finish, such as reading the stored switch.
 */
async function open(Page: ComponentType) {
  const page = render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <NavigationContainer>
        <Page />
        <FloatingHost />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  )
  await pass()
  return page
}

/**
 * The first pass settles what comes before a search, so that `time` is counted from its start.
 */
async function tap(text: string | RegExp, time = 0) {
  fireEvent.click(screen.getByText(text))
  await pass()
  await pass(time)
}

async function flip() {
  fireEvent.click(screen.getByRole('switch'))
  await pass()
}

// The one LE device is HM-A300 with id a. HM-A300-1 and HM match as longer and shorter names, and
// the same name passes only with another id. Earbuds shares no beginning, a name with an address
// in it is refused at once, and a missing name or id isn't listable.
test.each([
  [{id: 'b', name: 'HM-A300-1'}, true],
  [{id: 'b', name: 'HM'}, true],
  [{id: 'b', name: 'HM-A300'}, true],
  [{id: 'a', name: 'HM-A300'}, false],
  [{id: 'b', name: 'Earbuds'}, false],
  [{id: 'b', name: 'HM-A300 dc:0d:30:65:43:21'}, false],
  [{id: 'b', name: null}, false],
  [{name: 'HM-A300-1'}, false],
])('the classic device %o is a printer: %s', (device, listed) => {
  // Index 1 is the classic group; it is left out when empty, hence undefined.
  expect(printerGroups([{id: 'a', name: 'HM-A300'}], [device])[1]?.devices).toEqual(listed ? [device] : undefined)
})

test('classic printers that were reported early stay listed, and a tap connects one', async () => {
  const classic = nearDevices.filter(device => device.classic)
  // The discovery answers at 3000 ms, before the scan ends at 5000, so onEnd must build its lists
  // from the classic answer too instead of overwriting it.
  vi.spyOn(bluetooth, 'discover').mockReturnValue(new Promise(report => setTimeout(report, 3000, classic)))
  await open(BlueConnect)
  await tap('搜索', 5000)
  screen.getByText('兼容模式')
  expect(rows()).toEqual([
    'HM-A300',
    'GP-M322',
    'CC3-523E',
    'BTP-P33',
    'HC-08',
    'HC-08',
    'BarScan-8017',
    'HM-A300-4321',
  ])

  await tap('HM-A300-4321', 1500)
  screen.getByText('连接成功')
  expect(blueSetting.getState().connectItem.id).toBe(classic[0].id)
  expect(screen.getByRole('checkbox', {checked: true}).textContent).toBe('HM-A300-4321')
})

test('with Bluetooth off the search asks for it, says so when refused, and can be repeated', async () => {
  await open(BlueConnect)
  // Switched off only after opening, so that the search, not the page's own first asking, meets
  // the missing Bluetooth.
  bluetoothOn.set(false)
  await tap('搜索')
  await tap('拒绝', 500)
  screen.getByText('扫描失败')
  screen.getByText(/蓝牙未开启/)

  await tap('搜索')
  await tap('允许', 5000)
  expect(rows()).toContain('HM-A300')
  expect(screen.queryByText(/蓝牙未开启/)).toBeNull()
})

test('without the permission no discovery starts, and the page says what is missing', async () => {
  // Both must answer false: getPermission asks for the permission when the check finds none.
  vi.spyOn(devicePermissions, 'checkBluetoothPermission').mockResolvedValue(false)
  vi.spyOn(devicePermissions, 'requestBluetoothPermission').mockResolvedValue(false)
  const discover = vi.spyOn(bluetooth, 'discover')
  await open(BlueConnect)
  await tap('搜索', 5000)
  screen.getByText(/未获得蓝牙权限/)
  expect(discover).not.toHaveBeenCalled()
})

test('leaving ends the search, and one that still waits for Bluetooth never starts', async () => {
  // With the stored switch on, the page begins a search by itself as it opens.
  await jsonStorage.setItem('isScan', true)
  const stop = vi.fn()
  const scan = vi.spyOn(bluetooth, 'scan').mockReturnValue(stop)
  ;(await open(ScannerPage)).unmount()
  expect(stop).toHaveBeenCalledOnce()

  bluetoothOn.set(false)
  ;(await open(ScannerPage)).unmount()
  await tap('允许')
  // Still the one call from the first page, although Bluetooth was allowed after the second had
  // closed.
  expect(scan).toHaveBeenCalledOnce()
})

test.each([BlueConnect, ScannerPage])(
  '%o: a search ends when the app is left, lists what it has heard, and may begin anew',
  async Page => {
    const {phone} = globalThis as unknown as {phone: {setAppState(state: string): void}}
    await jsonStorage.setItem('isScan', true)
    await open(Page)
    await tap('搜索', 500)
    // 'inactive' alone doesn't end the search, so nothing is listed yet; 'background' does, and
    // what 500 ms have brought appears.
    act(() => phone.setAppState('inactive'))
    expect(rows()).toEqual([])
    act(() => phone.setAppState('background'))
    await pass()
    const heard = rows()
    expect(heard).toContain('HM-A300')
    await pass(10_000)
    // Waiting out the full search time adds nothing, which shows that the search really ended.
    expect(rows()).toEqual(heard)

    act(() => phone.setAppState('active'))
    await tap('搜索', 10_000)
    // A full search hears more than the first 500 ms did.
    expect(rows().length).toBeGreaterThan(heard.length)
  },
)

test('the scale is listed once, ticked before it answers, and tells when it refuses, connects and drops out', async () => {
  await jsonStorage.setItem('isScan', true)
  await open(ScalePage)
  await pass(10_000)
  const row = `HC-08 - ${scale.id}`
  // The scale's page drops repeated names, so one HC-08 is left where the printer page lists two.
  expect(rows().filter(text => text?.startsWith('HC-08'))).toEqual([row])

  refusingDevices.set([scale.id])
  await tap(row)
  // The tick comes from setScanItem, which runs right after connecting is asked for, not from the
  // scale's answer.
  expect(screen.getByRole('checkbox', {checked: true}).textContent).toBe(row)
  await pass(1000)
  screen.getByText('蓝牙秤连接失败')
  refusingDevices.set([])
  await tap(row, 1000)
  screen.getByText('蓝牙秤连接成功')
  act(() => awayDevices.set(nearDevices.map(({id}) => id)))
  screen.getByText('蓝牙秤连接失败')

  // A search that finds nothing leaves the earlier list standing, as onEnd replaces it only when
  // there is something to show.
  await tap('搜索', 10_000)
  expect(rows()).toContain(row)
})

test("the scale's switch is stored for the network scale, and doesn't move while that one is on", async () => {
  // The shared switch is stored as a boolean, the scale's own flag as a string.
  const stored = () => Promise.all(['isScan', 'bluetoothSaid'].map(jsonStorage.getItem))
  await open(ScalePage)
  await flip()
  expect(await stored()).toEqual([true, '1'])

  await jsonStorage.setItem('arivalSaidIsOpen', true)
  await flip()
  screen.getByText(/请先关闭电子秤/)
  // The refusal comes before anything is changed or written, so both keys keep their values.
  expect(await stored()).toEqual([true, '1'])

  await jsonStorage.setItem('arivalSaidIsOpen', false)
  await flip()
  expect(await stored()).toEqual([false, '0'])
})

test("switched on by the scanner's page, the scale still excludes the network scale", async () => {
  // A switch that is already on skips the question asked when flipping it, so `choose` has to ask
  // again before it connects.
  await jsonStorage.setItem('isScan', true)
  await jsonStorage.setItem('arivalSaidIsOpen', true)
  await open(ScalePage)
  await pass(10_000)
  await tap(/^HC-08 - /, 1000)
  screen.getByText(/请先关闭电子秤/)
  expect(screen.queryByText('蓝牙秤连接成功')).toBeNull()

  await jsonStorage.setItem('arivalSaidIsOpen', false)
  await tap(/^HC-08 - /, 1000)
  expect(await jsonStorage.getItem('bluetoothSaid')).toBe('1')
})

// The scanner's page turns off the shared switch but runs only its own disconnect, so
// 'bluetoothSaid' stays '1'. The scale's page then opens with the switch off, sees that flag,
// disconnects the remembered scale and writes '0'.
test("switched off by the scanner's page, the scale is let go as soon as its own page opens", async () => {
  const disconnect = vi.spyOn(HoldBluetooth as BluetoothScaleModule, 'disconnectSaid')
  await jsonStorage.setItem('isScan', true)
  const page = await open(ScalePage)
  await pass(10_000)
  await tap(/^HC-08 - /, 1000)
  page.unmount()
  const scanner = await open(ScannerPage)
  await flip()
  scanner.unmount()
  expect(disconnect).not.toHaveBeenCalled()

  await open(ScalePage)
  expect(disconnect.mock.calls).toEqual([[scale.id]])
  expect(await jsonStorage.getItem('bluetoothSaid')).toBe('0')
  // The list shows only with the switch on; its first row proves that the remembered scale was
  // cleared.
  await flip()
  screen.getByText('未选择')
})

test("a search that Android refuses for the phone's location switch says so", async () => {
  vi.spyOn(bluetooth, 'scan').mockImplementation(report => {
    // Reports the error from within the scan call, before the function that stops it has been
    // returned; the search must cope with that order.
    report(Object.assign(new Error(), {errorCode: 601}), null)
    return () => {}
  })
  await jsonStorage.setItem('isScan', true)
  await open(ScannerPage)
  screen.getByText(/定位服务未开启/)
})
