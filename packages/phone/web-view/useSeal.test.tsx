import {runInThisContext} from 'node:vm'
import {render} from '@testing-library/react'
import type {FunctionComponent} from 'react'
import {beforeEach, expect, test, vi} from 'vitest'
import type {WebViewMessage, WebViewProps} from './types'

type Native = {injectedJavaScriptBeforeContentLoaded: string; onMessage(message: WebViewMessage): void}
type Phone = {postMessage(text: string): void; addEventListener?(): void}

const drawn = vi.hoisted(() => vi.fn((_: Native) => null))
vi.mock('../device', () => ({whichPhone: () => 'android'}))
vi.mock('react-native-webview', () => ({WebView: drawn}))

// With its suffix: the tests would get the browser's otherwise.
const {WebView} = await vi.importActual<{WebView: FunctionComponent<WebViewProps>}>('./index.tsx')

const page = window as unknown as {ReactNativeWebView: Phone; runs: number; appSealed?: boolean}
const url = `${location.origin}/map`
const native = () => drawn.mock.lastCall?.[0] as Native
/** The page has been opened, or has changed its own address. */
const begin = () => runInThisContext(native().injectedJavaScriptBeforeContentLoaded)
const phone = (): Phone => ({postMessage: data => native().onMessage({nativeEvent: {data, url}})})

let heard: string[]
beforeEach(() => {
  heard = []
  page.runs = 0
  page.appSealed = undefined
  const hear = ({nativeEvent}: WebViewMessage) => heard.push(`${nativeEvent.data} from ${nativeEvent.url || 'nowhere'}`)
  render(<WebView url={url} injection={{origins: [location.origin], before: 'runs++', after: ''}} onMessage={hear} />)
})

test('where the phone cannot tell frames from their page, that one is heard whenever it sends, and no frame as it', async () => {
  const shared = phone()
  page.ReactNativeWebView = shared
  page.ReactNativeWebView.postMessage('first')
  begin()
  const {postMessage} = page.ReactNativeWebView
  page.ReactNativeWebView = {postMessage}
  begin()
  shared.postMessage('by what an early script kept')
  document.body.append(document.createElement('iframe'))
  await Promise.resolve()
  shared.postMessage('by a frame')
  page.ReactNativeWebView.postMessage('beside a frame')
  dispatchEvent(new Event('pagehide'))
  shared.postMessage('by the next page')

  const own = ['first', 'by what an early script kept', 'beside a frame', 'by the next page']
  expect(heard.filter(text => text.endsWith(url))).toEqual(own.map(text => `${text} from ${url}`))
  expect(heard).toContain('by a frame from nowhere')
  expect(page.runs).toBe(1)
})

test('a web view that tells them apart keeps its own object', () => {
  const own = {...phone(), addEventListener() {}}
  page.ReactNativeWebView = own
  begin()
  expect(page.ReactNativeWebView).toBe(own)
  expect(heard).toEqual([])
})
