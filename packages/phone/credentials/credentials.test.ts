import {expect, test, vi} from 'vitest'
import type {Credentials} from './types'

const getGenericPassword = vi.hoisted(() => vi.fn())
vi.mock('react-native-keychain', () => ({ACCESSIBLE: {}, getGenericPassword}))

// With its suffix: the tests would get the browser's otherwise.
const {credentials} = await vi.importActual<{credentials: Credentials}>('./index.ts')

test('on Android a key that stayed behind is none, but not one whose file is still in use', async () => {
  getGenericPassword.mockRejectedValue(new Error('Could not decrypt data with alias: tamo.key'))
  expect(await credentials.get('key')).toBeNull()
  const inUse = 'There are multiple DataStores active for the same file: /data/RN_KEYCHAIN.preferences_pb.'
  for (const refusal of [inUse, inUse, 'Could not decrypt'])
    getGenericPassword.mockRejectedValueOnce(new Error(refusal))
  getGenericPassword.mockResolvedValueOnce({password: 'secret'})
  expect(await credentials.get('key')).toBe('secret')

  vi.useFakeTimers()
  getGenericPassword.mockRejectedValue(new Error(inUse))
  const refused = expect(credentials.get('key')).rejects.toThrow(inUse)
  await vi.runAllTimersAsync()
  await refused
})
