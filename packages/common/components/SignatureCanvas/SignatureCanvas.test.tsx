/*
 * Plays the surface's part against the real canvas and pad. The mocked web view keeps its latest
 * props in `page` and gathers what is posted to it in `orders`; the helpers then call those props
 * as the phone would, with a load, a notice or an error. `openPad` empties `orders`, opens the pad
 * by its box and returns a list of what the owner was told, in order.
 */
import type {WebViewProps} from '@tamo/phone/web-view/types'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {type ComponentProps, createRef, type ReactNode, useImperativeHandle} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, expect, test, vi} from 'vitest'
import SignatureCanvas, {type SignatureCanvasHandle} from './index'
import {LaterSignatureCanvas} from './LaterSignatureCanvas'
import type {Notice, Order} from './surface'

/**
 * Replaced at each render, so a helper reaches the handlers of the latest state and not those of
 * the first.
 */
let page: WebViewProps
let orders: Order[]

vi.mock('@tamo/phone/web-view', () => ({
  WebView(props: WebViewProps) {
    page = props
    useImperativeHandle(props.ref, () => ({
      postMessage: text => orders.push(JSON.parse(text)),
      reload() {},
      goBack() {},
    }))
    return null
  },
}))

// One test takes fake timers, and the others wait for real ones.
afterEach(() => vi.useRealTimers())

const button = (name: string | RegExp) => screen.getByRole('button', {name, hidden: true})
const press = (name: string | RegExp) => fireEvent.click(button(name))
const load = () => act(() => page.onLoad?.())
const tell = (notice: Notice) => act(() => page.onMessage?.({nativeEvent: {data: JSON.stringify(notice), url: ''}}))
const reads = () => orders.filter(({type}) => type === 'read').length
const canFinish = () => button('完成签名').getAttribute('aria-disabled') !== 'true'
const isOpen = () => Boolean(screen.queryByText('完成签名'))

const show = (canvas: ReactNode) =>
  render(
    <SafeAreaProvider
      initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}
    >
      {canvas}
    </SafeAreaProvider>,
  )

function openPad(props: ComponentProps<typeof SignatureCanvas> = {}) {
  orders = []
  const told: string[] = []
  show(
    <SignatureCanvas
      onSignatureComplete={image => told.push(image)}
      onSignatureCancel={() => told.push('cancelled')}
      {...props}
    />,
  )
  // The box is called "修改签名" with a start image and "签名" without; the anchors keep "完成签名" out.
  press(/^(修改)?签名$/)
  return told
}

test('the pad waits for its image, however early and often it is asked for', async () => {
  const told = openPad({signatureData: 'data:old'})
  press('完成签名')
  press('完成签名')
  // Longer than the fade of 300 ms, so the pad is fully open and still has no page to read from.
  await act(() => new Promise(done => setTimeout(done, 400)))
  load()
  // The lengths must agree as well: two early presses make one read order, and it follows the
  // start order.
  expect(orders).toMatchObject([{type: 'start', image: 'data:old'}, {type: 'read'}])
  expect(isOpen()).toBe(true)

  tell({type: 'image', image: 'data:new'})
  await waitFor(() => expect(isOpen()).toBe(false))
  expect(told).toEqual(['data:new'])
})

test.each([
  ['an error', () => tell({type: 'error', why: 'tainted'})],
  ['silence', () => act(() => void vi.advanceTimersByTime(10_000))],
])('after %s of the surface the pad stays, says so, and can be asked again', (_, trouble) => {
  // Before the press, or the pad's timer would be a real one and the test couldn't move it on.
  vi.useFakeTimers()
  const told = openPad()
  load()
  tell({type: 'begun'})
  press('完成签名')
  trouble()
  screen.getByText('签名保存失败，请重试')
  // Comes after the reading was given up, so it must not reach `told`.
  tell({type: 'image', image: 'data:late'})
  press('完成签名')
  expect(reads()).toBe(2)
  tell({type: 'image', image: 'data:new'})
  expect(told).toEqual(['data:new'])
})

test('strokes that were cancelled leave nothing to finish', () => {
  const told = openPad()
  expect(canFinish()).toBe(false)
  tell({type: 'begun'})
  expect(canFinish()).toBe(true)
  press('关闭')
  expect([isOpen(), told]).toEqual([false, ['cancelled']])
  press('签名')
  // The pad was unmounted on closing and no image was kept, so the new one starts unsigned.
  expect(canFinish()).toBe(false)
})

test('an owner that refuses a signature gets an empty pad, which the fade does not take away', async () => {
  const ref = createRef<SignatureCanvasHandle>()
  // Asks for a new pad from within the completion, when the fade out has just been set.
  openPad({ref, signatureData: 'data:old', onSignatureComplete: () => ref.current?.clearAndResign()})
  load()
  press('完成签名')
  tell({type: 'image', image: 'data:new'})
  // Outlasts the fade out, whose end would have hidden the pad.
  await act(() => new Promise(done => setTimeout(done, 400)))
  // The new pad has a web view of its own, which must load before it gets a start order.
  load()
  expect(orders.at(-1)).toMatchObject({type: 'start', image: ''})
  expect(canFinish()).toBe(false)
})

test('a surface that the phone has ended before the first stroke can be had anew', () => {
  openPad()
  act(() => page.onError?.())
  screen.getByText('签名加载失败，请重新签名')
  press('重签')
  expect(screen.queryByText('签名加载失败，请重新签名')).toBeNull()
})

test('a pad that is asked for before its code has come opens then', async () => {
  const ref = createRef<SignatureCanvasHandle>()
  show(<LaterSignatureCanvas ref={ref} showTriggerImage={false} />)
  // The canvas isn't there yet, so the request has to be kept until it is.
  act(() => ref.current?.clearAndResign())
  await screen.findByText('完成签名')
})
