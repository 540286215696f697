import {expect, test, vi} from 'vitest'
import type {Credentials} from './types'

const keychain = vi.hoisted(() => ({
  getGenericPassword: vi.fn(),
  setGenericPassword: vi.fn(),
  resetGenericPassword: vi.fn(),
}))
const {getGenericPassword} = keychain
vi.mock('react-native-keychain', () => ({ACCESSIBLE: {}, ...keychain}))

// With its suffix: the tests would get the browser's otherwise.
const {credentials} = await vi.importActual<{credentials: Credentials}>('./index.ts')

test('on Android a damaged key gives way to the next, one that is refused for a while stays', async () => {
  type Options = {service: string}
  const secrets = new Map([['tamo.key', 'first']])
  let damaged = false
  let outOfOrder = true
  function use(service: string) {
    if (outOfOrder || (damaged && service === 'tamo.key')) throw new Error('Keystore operation failed')
    return secrets
  }
  keychain.getGenericPassword.mockImplementation(
    async ({service}: Options) => secrets.has(service) && {password: use(service).get(service)},
  )
  keychain.setGenericPassword.mockImplementation(async (_name: string, secret: string, {service}: Options) => {
    use(service).set(service, secret)
  })
  keychain.resetGenericPassword.mockImplementation(async ({service}: Options) => {
    secrets.delete(service)
    if (service === 'tamo.key') damaged = false
  })

  expect(await credentials.get('key')).toBeNull()
  outOfOrder = false
  expect(await credentials.get('key')).toBe('first')

  damaged = true
  expect(await credentials.get('key')).toBeNull()
  await credentials.set('key', 'second')
  expect(await credentials.get('key')).toBe('second')
})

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
