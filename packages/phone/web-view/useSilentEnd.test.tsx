/*
 * Plays the events of the native web view by hand and checks what the host is told. The native
 * view is a mock that draws nothing; the props of its last draw are the handlers that each row
 * fires in order. Time then runs on, so that an end which only the progress shows gets its chance
 * to be reported.
 */
import {act, render} from '@testing-library/react'
import type {FunctionComponent} from 'react'
import {afterEach, expect, test, vi} from 'vitest'
import type {PhoneKind} from '../device'
import type {WebViewProps} from './types'

/**
 * Hoisted, because the mock factories below are moved above the imports and read it. Each row sets
 * `kind` before it renders.
 */
const native = vi.hoisted(() => ({kind: 'ios', drawn: vi.fn((_: Record<string, (event: object) => void>) => null)}))
vi.mock('../device', () => ({whichPhone: () => native.kind}))
vi.mock('react-native-webview', () => ({WebView: native.drawn}))

// With its suffix: the tests would get the browser's otherwise.
const {WebView} = await vi.importActual<{WebView: FunctionComponent<WebViewProps>}>('./index.tsx')

afterEach(() => vi.useRealTimers())

const url = 'https://bi.example.com/board'

test.each<[string, PhoneKind, string[], string[]]>([
  ['a film', 'ios', ['onNavigationStateChange', 'onLoadProgress 1'], ['page true', 'page false', 'load']],
  ['a page', 'ios', ['onLoadProgress 1', 'onLoad', 'onLoadEnd'], ['load']],
  ['a page that leads to another', 'ios', ['onLoadProgress 1', 'onLoadProgress 0.1'], []],
  ['a download', 'android', ['onLoadProgress 1'], ['page false', 'load']],
  ['a page that waits for its last picture', 'android', ['onLoadStart', 'onLoadProgress 1'], []],
])('%s on %s, of which %j are told', async (_, kind, events, told) => {
  vi.useFakeTimers()
  native.kind = kind
  const heard: string[] = []
  render(
    <WebView
      url={url}
      injection={{origins: ['https://bi.example.com'], before: '', after: ''}}
      onPageChange={allowed => heard.push(`page ${allowed}`)}
      onLoad={() => heard.push('load')}
    />,
  )
  // "onLoadProgress 0.1" fires that handler with 0.1; a name without a number gives NaN.
  for (const event of events) {
    const [name, progress] = event.split(' ')
    // The document that prepares the storage of a page stays when that is a download.
    const address = kind === 'android' && progress ? 'about:blank' : url
    // The props are looked up for each event, as a draw in between may have brought new handlers.
    act(() =>
      native.drawn.mock.lastCall?.[0][name]({url: address, nativeEvent: {url: address, progress: Number(progress)}}),
    )
  }
  // The async form also lets the promise of the network check settle, which follows the silence of
  // one second.
  await act(() => vi.advanceTimersByTimeAsync(60_000))
  expect(heard).toEqual(told)
})
