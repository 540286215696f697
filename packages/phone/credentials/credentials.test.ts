/*
 * Checks how the Android credentials tell a lost secret from one that is briefly out of reach. The
 * keychain is a mock whose refusals change from step to step, and fake timers skip the pauses
 * between tries.
 */
import {expect, onTestFinished, test, vi} from 'vitest'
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

/** What comes of it once all pauses are over. */
async function outcome<Answer>(ask: () => Promise<Answer>) {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  // Caught at once, so that a failure while the timers run isn't reported as unhandled.
  const answer = ask().catch((error: Error) => error.message)
  await vi.runAllTimersAsync()
  return answer
}

test('on Android a damaged key gives way to the next, one that is refused for a while stays', async () => {
  type Options = {service: string}
  const secrets = new Map([['tamo.key', 'first']])
  // At first every service is refused, the trial one too, so the read must fail and leave the
  // secret in place.
  let refused: (service: string) => boolean = () => true
  function use(service: string) {
    if (refused(service)) throw new Error('Keystore operation failed')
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
    // Removing the damaged key lifts the refusal, so a new secret can be stored under the same
    // name.
    if (service === 'tamo.key') refused = () => false
  })

  expect(await outcome(() => credentials.get('key'))).toBe('Keystore operation failed')
  // An earlier version of the app had put this key into a chip of its own, which is away for some seconds.
  let refusals = 6
  // Tries 1 to 6 are refused and the seventh succeeds, within the limit of ten.
  refused = service => service === 'tamo.key' && refusals-- > 0
  expect(await outcome(() => credentials.get('key'))).toBe('first')

  // The trial secret works while this one fails all ten times, so it is removed and counts as
  // none.
  refused = service => service === 'tamo.key'
  expect(await outcome(() => credentials.get('key'))).toBeNull()
  await credentials.set('key', 'second')
  expect(await credentials.get('key')).toBe('second')

  // On a new phone, which has another key. Nobody waits.
  getGenericPassword.mockRejectedValueOnce(new Error('Decryption failed: Authentication tag verification failed'))
  // Asked without outcome: the timers are still fake, so a pause here would never end.
  expect(await credentials.get('key')).toBeNull()
})

test('on Android a secret whose file is in use is waited for', async () => {
  const inUse = 'There are multiple DataStores active for the same file: /data/RN_KEYCHAIN.preferences_pb.'
  // The refusals use up tries 1 to 3. The trial is made on the second try only if the file isn't
  // in use, so none takes the answer meant for the fourth.
  for (const refusal of [inUse, inUse, 'Could not decrypt'])
    getGenericPassword.mockRejectedValueOnce(new Error(refusal))
  getGenericPassword.mockResolvedValueOnce({password: 'secret'})
  expect(await outcome(() => credentials.get('key'))).toBe('secret')

  // A file that stays in use ends in the error, not in null as a damaged key does.
  getGenericPassword.mockRejectedValue(new Error(inUse))
  expect(await outcome(() => credentials.get('key'))).toBe(inUse)
})
