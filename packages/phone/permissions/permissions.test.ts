import {expect, test, vi} from 'vitest'
import type {Permissions} from './types'

vi.mock('react-native-device-info', () => ({default: {}}))
// Like an iPhone that is asked for Bluetooth while that is switched off: only a check tells what the person chose.
vi.mock('react-native-permissions', () => ({
  requestMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, 'unavailable'])),
  check: async () => 'granted',
}))

// With its suffix: the tests would get the browser's otherwise.
const {permissions} = await vi.importActual<{permissions: Permissions}>('./index.ts')

test('Bluetooth that is allowed while it is switched off counts as allowed', async () => {
  expect(await permissions.request('ios.permission.BLUETOOTH')).toEqual(['granted'])
})
