/*
 * Exercises what `./listeners` puts around React Native's emitters, together with `emit`, `on` and
 * `applicationEvents`. A listener's error is caught and thrown again from a timer, so a test that
 * provokes one fires its event first and runs the faked timers afterwards to meet it. The emitters
 * are shared, so every test takes its listeners off again.
 */
import {BackHandler, DeviceEventEmitter} from 'react-native'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {emit, on} from '.'
import {applicationEvents} from './applicationEvents'
import {pages} from './listeners'

// With real timers the rethrown error would surface outside the test, as one that nobody has
// caught.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const fail = () => {
  throw new Error('a page of before')
}

const {phone} = globalThis as unknown as {phone: {pressBack(): boolean}}

test('a listener that throws keeps neither a scan nor "back" from the others', () => {
  const heard = vi.fn()
  const leftBehind = [
    applicationEvents().addListener('onEvent', fail),
    BackHandler.addEventListener('hardwareBackPress', fail),
  ]
  const asked = BackHandler.addEventListener('hardwareBackPress', () => true)
  const stop = on('onEvent', heard)
  const above = BackHandler.addEventListener('hardwareBackPress', fail)
  emit('onEvent', {code: '6901'})
  expect(heard).toHaveBeenCalledWith({code: '6901'})
  expect(phone.pressBack()).toBe(true)
  expect(vi.runAllTimers).toThrow('a page of before')

  for (const {remove} of [...leftBehind, asked, above]) remove()
  stop()
  expect([DeviceEventEmitter.listenerCount('onEvent'), phone.pressBack()]).toEqual([0, false])
})

test.each([
  ['before it throws', fail],
  ['without an answer', () => undefined],
])('a listener for "back" that has left its page %s keeps the next one open', (_, end) => {
  let page = 'above'
  vi.spyOn(pages, 'inFront').mockImplementation(() => page)
  const next = vi.fn(() => true)
  function leave() {
    page = 'below'
    return end()
  }
  // The newest listener is asked first, so `leave` comes before `next`. The page then differs from
  // the one noted before the call, which counts as an answer. `next` would answer true as well:
  // only its count of calls tells the two apart.
  const added = [next, leave].map(listener => BackHandler.addEventListener('hardwareBackPress', listener))
  expect([phone.pressBack(), next.mock.calls.length]).toEqual([true, 0])
  for (const {remove} of added) remove()
  if (end === fail) expect(vi.runAllTimers).toThrow('a page of before')
})

test('listeners that call themselves or each other without end come to one, and the others still hear', () => {
  // The addition keeps every call on the stack, so this surely overflows.
  const endless = (): number => endless() + 1
  const again = () => emit('BoardRefresh')
  const heard = vi.fn()
  // `heard` comes last: it is reached only once the three before it have ended.
  const stops = [endless, again, () => again(), heard].map(listener => on('BoardRefresh', listener))
  emit('BoardRefresh')
  expect(heard).toHaveBeenCalled()
  for (const stop of stops) stop()
  // Running stops at the first error thrown; those of the other listeners still wait and are
  // dropped below.
  expect(vi.runAllTimers).toThrow('Maximum call stack')
  vi.clearAllTimers()
})

test.each([undefined, 'logOut'])('an application that removes all listeners of %s removes only its own', name => {
  const [app, other, own] = [vi.fn(), vi.fn(), vi.fn()]
  const stop = on('logOut', app)
  const [others, events] = [applicationEvents(), applicationEvents()]
  others.addListener('logOut', other)
  events.addListener('logOut', own)
  events.removeAllListeners(name)
  emit('logOut')
  stop()
  others.removeAllListeners()
  expect([app, other, own].map(({mock}) => mock.calls.length)).toEqual([1, 1, 0])
})
