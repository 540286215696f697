import {expect, test, vi} from 'vitest'
import type {Bluetooth} from './types'

const printer = {id: 'DC:0D:30:65:43:21', name: 'HM-A300-4321'}

// Like its native side, which drops the discovery when the app is left: that one is never answered.
const startDiscovery = vi.fn(() => new Promise(() => {}))
vi.mock('react-native-bluetooth-classic', () => ({default: {startDiscovery}}))

// With its suffix: the tests would get the browser's otherwise.
const {bluetooth} = await vi.importActual<{bluetooth: Bluetooth}>('./index.ts')
const {phone} = globalThis as unknown as {phone: {setAppState(state: string): void}}

test('a discovery that was left with the app makes way for the next', async () => {
  void bluetooth.discover()
  await vi.waitFor(() => expect(startDiscovery).toHaveBeenCalled())
  phone.setAppState('background')
  phone.setAppState('active')
  startDiscovery.mockResolvedValue([printer])
  expect(await bluetooth.discover()).toEqual([printer])
})
