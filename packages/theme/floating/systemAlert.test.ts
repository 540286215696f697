/*
 * Puts a fake dialog in the place of React Native's `Alert.alert`, then loads `./systemAlert`,
 * which wraps the function it finds there. The tests call the wrapped `Alert.alert` and read from
 * `shown` what came through, or answer it with `press`. `world.kind` and the app state decide
 * whether a dialog goes through at once or waits, so both are set back before each test.
 */
import {appState} from '@tamo/phone/app-state'
import {Alert, type AlertButton, type AlertOptions} from 'react-native'
import {beforeEach, expect, test, vi} from 'vitest'

declare const phone: {setAppState(state: string): void}

/**
 * Vitest moves `vi.mock` above the imports, so what its factory reads has to be hoisted as well.
 */
const world = vi.hoisted(() => ({kind: 'android'}))
vi.mock('@tamo/phone/device', async actual => ({...(await actual<object>()), whichPhone: () => world.kind}))

type Shown = {texts: unknown[]; press(place: number): void; dismiss(): void}
let shown: Shown | undefined

/** As Android's: what comes while the app isn't in front is put where nobody looks, and the next takes the last away. */
Alert.alert = (title, message, buttons: AlertButton[] = [], {onDismiss}: AlertOptions = {}) => {
  if (world.kind === 'android' && appState.current() !== 'active') return
  shown?.dismiss()
  const answer = (act?: () => void) => {
    // Cleared before the answer runs: an answer that opens another alert would otherwise have that
    // one wiped from `shown`.
    shown = undefined
    act?.()
  }
  shown = {
    texts: [title, message, ...buttons.map(({text}) => text)],
    press: place => answer(buttons[place].onPress as () => void),
    dismiss: () => answer(onDismiss),
  }
}
// Loaded only now, because the module keeps `Alert.alert` as it runs. A static import would run
// first and keep the real one.
await import('./systemAlert')

beforeEach(() => {
  Object.assign(world, {kind: 'android'})
  shown = undefined
  phone.setAppState('active')
})

test('Android asks no sooner than the app is in front, once, and is answered', () => {
  const told: string[] = []
  const ask = (title: string) =>
    Alert.alert(title, '', [{text: '是', onPress: () => told.push(title)}], {
      onDismiss: () => told.push(`${title} 收回`),
    })
  phone.setAppState('background')
  ask('断线重连提示')
  ask('打印失败')
  expect(shown).toBeUndefined()
  phone.setAppState('active')
  // Both alerts waited and come one after the other, so the second takes the first away. That one
  // is told `收回`, and the press reaches `打印失败`.
  shown?.press(0)
  expect(told).toEqual(['断线重连提示 收回', '打印失败'])
  // Each listener stopped itself before it showed its alert, so coming to the front again brings
  // nothing back.
  phone.setAppState('background')
  phone.setAppState('active')
  expect(shown).toBeUndefined()
})

test('an iPhone asks at once', () => {
  world.kind = 'ios'
  phone.setAppState('background')
  Alert.alert('打印失败')
  expect(shown?.texts).toEqual(['打印失败', undefined, '确定'])
})

// `[false]` is filtered down to no buttons, and an object in their place is no array. Both end
// with the single `确定`.
test.each([[[false]], [{cancelable: false}]])('an alert with %j for buttons can be closed', given => {
  Alert.alert('提示', '', given as never)
  expect(shown?.texts).toEqual(['提示', '', '确定'])
})

test.each([
  [new Error('网络异常'), '网络异常'],
  [0, '0'],
  [false, ''],
  [null, null],
])('an alert shows %s as a text', (given, text) => {
  // The empty button is dropped before its text is read, which leaves three texts: title, message
  // and one button.
  Alert.alert(given as never, given as never, [null as never, {text: given as never}])
  expect(shown?.texts).toEqual([text, text, text])
})
