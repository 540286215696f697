/*
 * Checks the network module for the browser against a running server, and the one for the phone
 * against a mocked NetInfo. Importing the web module is enough to replace fetch and XMLHttpRequest
 * and to offer setNetwork on the global phone object.
 */
import {expect, onTestFinished, test, vi} from 'vitest'
import {serve} from '../../../backend/http'
import './index.web'
import type {Network} from './types'

/**
 * vi.mock is moved above the imports, so what its factory uses must be hoisted too. The tests
 * change this one object in place.
 */
const native = vi.hoisted(() => ({}))
vi.mock('@react-native-community/netinfo', () => ({
  default: {
    configure() {},
    fetch: async () => native,
    addEventListener: (listener: (state: object) => void) => listener(native),
  },
}))

const {phone} = globalThis as unknown as {phone: {setNetwork(on: boolean): void}}

test('the switch cuts running requests, and later ones go through again', async () => {
  let waiting = 0
  const {url, close} = await serve([({path}) => (path === '/slow' ? new Promise(() => waiting++) : {body: 'here'})])
  onTestFinished(close)
  const fetched = fetch(`${url}/slow`).catch(error => error.message)
  const request = new XMLHttpRequest()
  const ended = new Promise(resolve => {
    // The first event settles the promise, so "error" also shows that it came before the abort.
    request.onerror = request.onabort = ({type}) => resolve(type)
  })
  request.open('GET', `${url}/slow`)
  request.send()
  // The slow path never answers; a count of 2 means that both requests have reached the server
  // before the cut.
  await expect.poll(() => waiting, {timeout: 10_000}).toBe(2)

  phone.setNetwork(false)
  // Switched back at once, so the running requests must fail from the switch itself and not from a
  // lasting gap.
  phone.setNetwork(true)
  expect([await fetched, await ended]).toEqual(['Network request failed', 'error'])
  expect(await (await fetch(url)).text()).toBe('here')
})

test.each([
  ['wifi', true],
  // What Android 11 is left with when it refuses to tell.
  ['unknown', true],
  ['none', false],
])('on a phone the type "%s" counts as connected: %s', async (type, connected) => {
  // isConnected is false for "unknown", which still has to count as connected: the type alone
  // decides.
  Object.assign(native, {type, isConnected: type === 'wifi'})
  const {network} = await vi.importActual<{network: Network}>('./index.ts')
  const heard = vi.fn()
  network.listen(heard)
  expect([await network.isConnected(), heard.mock.lastCall]).toEqual([connected, [connected]])
})
