/*
 * Tests how scroll views, lists, text fields, windows and the back button behave in the browser.
 * The pure functions for snapping and for the caret are checked by tables; the rest is rendered,
 * gets events by hand, and mostly notes what it is told in an array, so that the order counts as
 * well. Timers are fake in every test, so waiting means moving the clock on.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {Alert, BackHandler, FlatList, Keyboard, Modal, RefreshControl, ScrollView, Text, TextInput} from 'react-native'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {caretAfter} from './caret'
import {restingPlace} from './snapping'

/**
 * This is only a type: the object itself must be on the global scope by the time a test presses
 * back.
 */
declare const phone: {pressBack(): boolean}

beforeEach(() => void vi.useFakeTimers())
// Real timers and globals come back after each test, or the stubbed `ResizeObserver` would reach
// the tests that follow.
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/**
 * Content of 500 in a view of 200 leaves 300 as the furthest offset.
 */
const place = (y: number) => ({
  contentOffset: {x: 0, y},
  contentSize: {width: 100, height: 500},
  layoutMeasurement: {width: 100, height: 200},
  contentInset: {top: 0, right: 0, bottom: 0, left: 0},
  zoomScale: 1,
})

// With an interval of 40, 95 is 2.375 steps and goes to 80, while 80.5 lies within 1 of its point
// and may rest. With 160, 290 rounds to 320 and is held at 300. In the middle the shift is (200 -
// 40) / 2 = 80: 175 rounds to 160, less 80 is 80.
test.each([
  ['the nearest interval', 95, {snapToInterval: 40}, 80],
  ['already there', 80.5, {snapToInterval: 40}, undefined],
  ['no further than the end', 290, {snapToInterval: 160}, 300],
  ['rows in the middle of the view', 95, {snapToInterval: 40, snapToAlignment: 'center' as const}, 80],
  ['the nearest of given places', 95, {snapToOffsets: [0, 70, 130]}, 70],
  ['free', 95, {}, undefined],
])('snapping: %s', (_, offset, snapping, target) => {
  expect(restingPlace(place(offset), snapping)).toBe(target)
})

// The bar marks the caret. In the second row "138" is the same in both, and seven digits stand
// behind the caret; counted from the end of the new text they lead to place 5. The two rows where
// a blank was deleted differ only in the key: Backspace stops before the blank that came back,
// Delete goes beyond it.
test.each<[string, string, string, string?]>([
  ['a digit before a blank', '138|11 1000 1', '138| 1110 001'],
  ['a digit that a blank moves on', '1382| 1110 001', '138 2|111 0001'],
  ['a blank that Backspace took', '139|1111 0001', '139| 1111 0001', 'deleteContentBackward'],
  ['a blank that Delete took', '139|1111 0001', '139 |1111 0001', 'deleteContentForward'],
  ['a figure that gets a line behind it', '2024|', '2024-|'],
  ['a text cut at its end', '12.0|00', '12.0|0'],
  ['a second point', '12..|34', '12.|'],
  ['a zero put before the point', '.|5', '0.|5'],
  ['a zero put before the caret', '|.50', '0|.50', 'deleteContentBackward'],
  ['a zero where all was cut out', '|', '0|', 'deleteByCut'],
  ['a refused key', 'hello1| world', 'hello| world'],
  ['a refused Backspace', 'ab|', 'abc|', 'deleteContentBackward'],
])('the caret after %s: "%s" becomes "%s"', (_, typed, rewritten, inputType) => {
  // Taking the bar out leaves the plain text, and its index is the caret, as each text has just
  // one bar.
  const caret = caretAfter(typed.replace('|', ''), typed.indexOf('|'), rewritten.replace('|', ''), inputType)
  expect(caret).toBe(rewritten.indexOf('|'))
})

test('a scroll reports its drag, then its rest once it lies on a snap point', () => {
  const told: string[] = []
  const tell = (name: string) => () => void told.push(name)
  render(
    <ScrollView
      testID="list"
      snapToInterval={40}
      onScrollBeginDrag={tell('drag')}
      onScrollEndDrag={tell('let go')}
      onMomentumScrollEnd={({nativeEvent}) => told.push(`rest at ${nativeEvent.contentOffset.y}`)}
    />,
  )
  const list = screen.getByTestId('list')
  // A test DOM lays nothing out, so the content is given a height by hand; a snap point beyond the
  // end would be pulled back to it.
  Object.defineProperty(list, 'scrollHeight', {value: 500})

  fireEvent.touchStart(list)
  fireEvent.scroll(list, {target: {scrollTop: 95}})
  // The finger still lies on the list during this second: a rest told now would stand before "let
  // go" and fail the test.
  vi.advanceTimersByTime(1000)
  fireEvent.touchEnd(list)
  vi.advanceTimersByTime(1000)
  expect(told).toEqual(['drag', 'let go', 'rest at 80'])
})

test('a list that is covered while it scrolls tells its place when it is shown again, and then comes to rest', () => {
  let resize = () => {}
  // Keeps the callback, so that the test can report a change of size itself. It must be in place
  // before the list is rendered.
  class Sizes {
    constructor(call: () => void) {
      resize = call
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  vi.stubGlobal('ResizeObserver', Sizes)
  const told: string[] = []
  render(
    <ScrollView
      testID="list"
      snapToInterval={40}
      onScroll={({nativeEvent}) => told.push(`at ${nativeEvent.contentOffset.y}`)}
      onMomentumScrollEnd={({nativeEvent}) => told.push(`rest at ${nativeEvent.contentOffset.y}`)}
    />,
  )
  const list = screen.getByTestId('list')
  Object.defineProperty(list, 'scrollHeight', {value: 500})
  fireEvent.scroll(list, {target: {scrollTop: 95}})
  // From here the list counts as covered. Neither the jump to 0 nor a rest may be told, however
  // long it lasts.
  list.checkVisibility = () => false
  fireEvent.scroll(list, {target: {scrollTop: 0}})
  vi.advanceTimersByTime(1000)
  expect(told).toEqual(['at 95'])

  list.checkVisibility = () => true
  list.scrollTop = 105
  // The new size is the sign that the list is shown again. Its place of 105 is told at once, and
  // 105 / 40 = 2.625 rounds to 3 steps, so it rests at 120.
  resize()
  expect(told).toEqual(['at 95', 'at 105'])
  vi.advanceTimersByTime(1000)
  // Only the last entry is compared, so places told on the way to 120 do no harm.
  expect(told.at(-1)).toBe('rest at 120')
})

// Both ways to ask for a refresh: a control given to the scroll view, and the bare `onRefresh` of
// a list, for which `renderScrollComponent` makes the control.
test.each<[string, (onRefresh: () => void) => ReactElement]>([
  [
    'scroll view',
    onRefresh => (
      <ScrollView testID="list" refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />} />
    ),
  ],
  [
    'list',
    onRefresh => <FlatList testID="list" data={[1]} renderItem={() => null} refreshing={false} onRefresh={onRefresh} />,
  ],
])('a %s pulled down far enough at its top refreshes', (_, draw) => {
  const onRefresh = vi.fn()
  render(draw(onRefresh))
  const list = screen.getByTestId('list')
  // Goes half the way first, then all of it, as a finger moves in steps.
  const pull = (distance: number) => {
    fireEvent.touchStart(list, {touches: [{clientX: 0, clientY: 0}]})
    for (const share of [0.5, 1]) fireEvent.touchMove(list, {touches: [{clientX: 0, clientY: distance * share}]})
    fireEvent.touchEnd(list)
  }
  // First a pull that is too short, then a long one that begins 10 below the top; neither may
  // refresh.
  pull(60)
  list.scrollTop = 10
  pull(200)
  expect(onRefresh).not.toHaveBeenCalled()
  list.scrollTop = 0
  pull(200)
  expect(onRefresh).toHaveBeenCalledOnce()
})

test('the keyboard shows for a text field and goes with it; leaving the field ends the editing', () => {
  const told: string[] = []
  const subscriptions = ['keyboardDidShow', 'keyboardDidHide'].map(name =>
    Keyboard.addListener(name as 'keyboardDidShow', () => told.push(name)),
  )
  render(
    <>
      <TextInput testID="name" defaultValue="李娜" onEndEditing={({nativeEvent}) => told.push(nativeEvent.text)} />
      <TextInput testID="tel" />
    </>,
  )
  act(() => screen.getByTestId('name').focus())
  // Going from field to field ends the editing of the first, but the keyboard stays: nothing is
  // told of it hiding or showing again.
  act(() => screen.getByTestId('tel').focus())
  act(() => Keyboard.dismiss())
  expect(told).toEqual(['keyboardDidShow', '李娜', 'keyboardDidHide'])
  for (const subscription of subscriptions) subscription.remove()
})

test('the back button goes to the topmost window, and to the screens only when none is open', () => {
  const told: string[] = []
  // `push` returns the new length, which is never 0 here, so the listener answers that it has
  // dealt with the press.
  const screenListener = BackHandler.addEventListener('hardwareBackPress', () => Boolean(told.push('screen')))
  const {unmount} = render(
    <Modal onRequestClose={() => told.push('window')}>
      <Text>内容</Text>
    </Modal>,
  )
  Alert.alert('删除', '不可恢复', [{text: '删除', onPress: () => told.push('删除')}])
  // The alert lies on top and takes this press without telling anyone. It stays open, since its
  // button is still found on the next line.
  phone.pressBack()
  screen.getByRole('button', {name: '删除'}).click()
  phone.pressBack()
  // `onRequestClose` only notes the wish here and closes nothing, so the window has to be taken
  // away before a press can reach the screen.
  unmount()
  phone.pressBack()
  expect(told).toEqual(['删除', 'window', 'screen'])
  screenListener.remove()
})
