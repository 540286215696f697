/*
 * Tests the scan button and the scanner under it through a mocked camera whose reads the tests
 * fire by hand. What the controls report, events and callbacks alike, lands in one list, so that
 * each expectation checks the order and the absence of extra calls as well as the values. The
 * button and the scanner are both named `TamoScanCode`; the button is imported here as
 * `ScanButton`.
 */
import {TamoScanCode as ScanButton} from '@tamo/common/widgets/TamoScanCode'
import {TRACE_URL} from '@tamo/core/codes'
import {settings} from '@tamo/core/settings'
import type {CodeCameraProps} from '@tamo/phone/code-camera/types'
import {on} from '@tamo/phone/events'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, onTestFinished, test, vi} from 'vitest'
import {traceCodeOf} from '../../../../backend/traceCodes'
import {TamoScanCode} from '../../components/TamoScanCode'

/**
 * Vitest lifts `vi.mock` above the imports, so what its factory uses must be hoisted as well.
 */
const camera = vi.hoisted(() => ({read: (_text: string) => {}}))
vi.mock('@tamo/phone/code-camera', () => ({
  CodeCamera({onRead}: CodeCameraProps) {
    // Keeps the handler of the latest render. It outlives the camera's view, which lets a test
    // send a read after closing.
    camera.read = onRead
    return <video title="camera" muted />
  },
}))

const trace = (payload: object) => traceCodeOf(settings.traceCode, payload)
const goods = trace({barCode: '690', id: 12, storeId: 7})
const item = trace({barCode: '', id: 12, storeId: 7})
const unreadable = `${TRACE_URL}?info=AAAA`

const show = (control: ReactElement) =>
  render(<SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>{control}</SafeAreaInsetsContext>)

/** Events and calls in the order in which they came. */
function listen() {
  const heard: unknown[] = []
  onTestFinished(on('onEvent', event => heard.push({event})))
  return {heard, note: (value: unknown) => void heard.push(value)}
}

/** All before the screen is drawn again, as a fast camera does. */
async function read(...texts: string[]) {
  // The viewfinder is imported only when it is first shown, and that can take far longer than the
  // usual wait.
  await screen.findByTitle('camera', {}, {timeout: 20_000})
  act(() => texts.forEach(camera.read))
}

const itemInStore = {item_id: 12, data: {item_id: 12, store_id: 7}}

// In each row "second" is read straight after the given text and must leave no trace. The plain
// code keeps its leading space, and a trace code is found even behind other text.
test.each([
  ['a plain code', {}, ' A1', [{code: ' A1'}]],
  ['a trace code', {}, `见 ${goods}`, [{code: '690', data: {store_id: 7}}]],
  ['as an event', {isEvent: true}, goods, [{event: {code: '690'}}]],
  ['both ways', {isEvent: true, sameTime: true}, item, [{event: {item_id: 12}}, itemInStore]],
  ['a trace code without goods', {}, trace({storeId: 7}), []],
  ['an unreadable trace code', {}, unreadable, []],
])('the button closes after its first read: %s', async (_name, props, text, expected) => {
  const {heard, note} = listen()
  show(<ScanButton {...props} setBarCodes={note} />)
  fireEvent.click(screen.getByRole('button', {name: '扫码'}))
  await read(text, 'second')
  expect(heard).toEqual(expected)
  expect(screen.queryByTitle('camera')).toBeNull()
})

test('a read that comes after the close icon does not count', async () => {
  const {heard, note} = listen()
  show(<ScanButton setBarCodes={note} />)
  fireEvent.click(screen.getByRole('button', {name: '扫码'}))
  await read()
  fireEvent.click(screen.getByLabelText('关闭'))
  // The camera has gone, but its last handler can still be called, as with a phone that reports
  // late.
  act(() => camera.read('late'))
  expect(heard).toEqual([])
})

// The `false` comes from `setShow`, so these rows also prove that the result is told before the
// scanner closes. A trace code without goods closes it with no result.
test.each([
  ['a trace code', false, goods, [{code: '690'}, false]],
  ['as an event', true, item, [{event: {item_id: 12}}, false]],
  ['a trace code without goods', false, trace({}), [false]],
])('the scanner looks past an unreadable trace code: %s', async (_name, isEvent, text, expected) => {
  const {heard, note} = listen()
  show(<TamoScanCode show isEvent={isEvent} setShow={note} setBarCodes={note} />)
  await read(unreadable, text, 'second')
  expect(heard).toEqual(expected)
})

test('a scanner that is shown again at once reads again', async () => {
  const {heard, note} = listen()
  // `setShow` does nothing, so `show` stays true throughout. Only the new key that `CodeScanner`
  // gives its viewfinder lets the second read count.
  show(<TamoScanCode show setShow={() => {}} setBarCodes={note} />)
  await read('first')
  await read('second')
  expect(heard).toEqual([{code: 'first'}, {code: 'second'}])
})
