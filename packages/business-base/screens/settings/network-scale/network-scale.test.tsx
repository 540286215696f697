/*
 * Tests the network scale page together with the web version of the phone's scale module, on fake
 * timers. `open` draws the page and lets 2000 ms pass for the search, `press` clicks and then
 * moves the clock, and `states` sums up the rows in one string. The scale module and the storage
 * are shared by the tests, which is why each one starts by clearing them.
 */
import {NavigationContainer} from '@react-navigation/native'
import {jsonStorage} from '@tamo/core/storage'
import {connectedScale, scaleStates} from '@tamo/phone/network-scale/records.web'
import {scale} from '@tamo/phone/network-scale/scale.web'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {BasicScaleExample} from '.'

const failure = 'Arivas 电子秤连接失败，请重试!'

beforeEach(async () => {
  vi.useFakeTimers()
  await scale.disconnectScale()
  localStorage.clear()
  floating.closeAll()
})
afterEach(() => vi.useRealTimers())

async function pass(time = 0) {
  // Dynamic imports don't follow the fake clock, so they are awaited before it moves. With a
  // `time` of 0 only what is already due runs.
  await act(() => vi.dynamicImportSettled())
  await act(() => vi.advanceTimersByTimeAsync(time))
}

async function open() {
  const page = render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <NavigationContainer>
        <BasicScaleExample />
        <FloatingHost />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  )
  await pass(2000)
  return page
}

async function press(target: HTMLElement, time = 1000) {
  fireEvent.click(target)
  await pass(time)
}

const row = (host: number) => screen.getByText(`MAC地址: 192.168.1.${host}`)
const flip = () => press(screen.getByRole('switch'))
/**
 * Joins the first sign of each row's state in list order: '已未未' means that the first of three
 * scales is connected. A row with a spinner has no such text, so '' means that all are busy.
 */
const states = () =>
  screen
    .queryAllByText(/^.连接$/)
    .map(state => state.textContent?.[0])
    .join('')

async function told(text: string) {
  screen.getByText(text)
  await press(screen.getByText('确定'))
}

test('the switch guards the rows, and the Bluetooth scale guards the switch', async () => {
  // With the Bluetooth scale stored as on, the switch refuses and stays off, so the row refuses
  // too and nothing is stored.
  await jsonStorage.setItem('bluetoothSaid', '1')
  await open()
  await flip()
  await told('蓝牙秤与Ariva-S电子秤不能同时打开，请先关闭蓝牙秤')
  await press(row(61))
  await told('请先打开电子秤连接')
  expect(await jsonStorage.getItem('arivalSaidIsOpen')).toBeUndefined()
})

test('a refusal and a scale that has gone both end the spinners with the dialog', async () => {
  await open()
  await flip()
  scaleStates.set({'192.168.1.62': 'away', '192.168.1.63': 'refusing'})
  for (const host of [63, 62]) {
    await press(row(host))
    await told(failure)
    expect(states()).toBe('未未未')
  }
})

test('the rows show the real connection: after a second tap, on reopening, after a drop-out and a restart', async () => {
  let page = await open()
  await flip()
  // After 100 ms the attempt is still pending, so the tap on 62 is ignored and 61 is the one that
  // gets connected and stored.
  await press(row(61), 100)
  expect(states()).toBe('')
  await press(row(62))
  expect(states()).toBe('已未未')
  expect(JSON.parse(String(await jsonStorage.getItem('arivalSaid'))).ipAddress).toBe('192.168.1.61')

  // The page's own state goes with it; on reopening, it has to ask the scale module for the
  // connected address.
  page.unmount()
  page = await open()
  await press(row(61))
  await told('Arivas 电子秤已连接，无需重复连接!')
  connectedScale.set('')
  await pass()
  await told(failure)
  await press(row(61))
  expect(states()).toBe('已未未')

  page.unmount()
  // Stands for the restart: the connection is gone while the device is still stored, and the
  // stored one must not be shown as connected.
  await scale.disconnectScale()
  await open()
  expect(states()).toBe('未未未')
})

test('a connection that comes up after the page was opened again is shown', async () => {
  await open()
  // Connected past the page, so it has no pending device and must ask for the address when the
  // event comes.
  await scale.connectToScale('192.168.1.62')
  await pass(1000)
  expect(states()).toBe('未已未')
})

// 100 ms hits an attempt that is still under way, 1000 ms a finished connection.
test.each([100, 1000])('switching off %i ms after the tap is silent and leaves nothing connected', async time => {
  await open()
  await flip()
  await press(row(61), time)
  await flip()
  expect([states(), connectedScale.get(), await jsonStorage.getItem('arivalSaid')]).toEqual(['未未未', '', ''])
  expect(screen.queryByText(failure)).toBeNull()
})
