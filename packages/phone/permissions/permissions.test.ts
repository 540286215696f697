/*
 * Runs the phone's `permissions` against a mocked library, in which checks find everything granted
 * and each test decides what `requestMultiple` answers. An answer of "granted" therefore shows
 * that the code fell back on a check, either because the request said "unavailable" or because its
 * answer never came.
 */
import {expect, test, vi} from 'vitest'
import type {Permissions} from './types'

declare const phone: {setAppState(state: string): void}

vi.mock('react-native-device-info', () => ({default: {}}))
const allAre = (state: string) => async (names: string[]) => Object.fromEntries(names.map(name => [name, state]))
const requestMultiple = vi.hoisted(() => vi.fn())
vi.mock('react-native-permissions', () => ({
  requestMultiple,
  checkMultiple: allAre('granted'),
  check: async () => 'granted',
}))

// With its suffix: the tests would get the browser's otherwise.
const {permissions} = await vi.importActual<{permissions: Permissions}>('./index.ts')

test('Bluetooth that is allowed while it is switched off counts as allowed', async () => {
  // Only a check tells what the person chose.
  requestMultiple.mockImplementation(allAre('unavailable'))
  expect(await permissions.request('ios.permission.BLUETOOTH')).toEqual(['granted'])
})

test('a request whose answer Android has lost gets what holds, and the next one has its turn', async () => {
  vi.useFakeTimers()
  // The first request never settles, and the second is answered at once, but only when its turn
  // comes.
  requestMultiple.mockReturnValueOnce(new Promise(() => {})).mockImplementationOnce(allAre('blocked'))
  const answers: unknown[] = []
  for (const name of ['CAMERA', 'BLUETOOTH_SCAN'] as const)
    permissions.request(`android.permission.${name}`).then(states => answers.push(...states))
  // Leaving the front stops the wait of 3000 ms, and coming back starts it afresh. Two stays of
  // 2900 must not add up, so nothing is answered until the last 100 complete the second stay.
  for (const [state, length] of [
    ['background', 60_000],
    ['active', 2900],
    // Another prompt.
    ['background', 60_000],
    ['active', 2900],
  ] as const) {
    // Lets pending promises run, so that the request is already listening when the state changes.
    await vi.advanceTimersByTimeAsync(0)
    phone.setAppState(state)
    await vi.advanceTimersByTimeAsync(length)
  }
  expect(answers).toEqual([])
  await vi.advanceTimersByTimeAsync(100)
  expect(answers).toEqual(['granted', 'blocked'])
  vi.useRealTimers()
})
