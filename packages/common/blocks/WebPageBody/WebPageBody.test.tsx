/*
 * Checks what a web page's body shows while loading, after its end, after an error and when the
 * network goes and returns. The native view is replaced by a mock, and the tests play its part by
 * calling the handlers it was last given. Time is faked, so the waiting costs nothing.
 */
import {act, render, screen} from '@testing-library/react'
import {afterEach, expect, test, vi} from 'vitest'
import {WebPageBody} from '.'

declare const phone: {setNetwork(on: boolean): void}

type Native = {onLoadProgress(event: object): void; onError(event: object): void}
/**
 * `vi.mock` is lifted above the other statements, so what its factory uses must be hoisted too.
 */
const drawn = vi.hoisted(() => vi.fn((_: Native) => null))
vi.mock('react-native-webview', () => ({WebView: drawn}))
// The real wrapper runs here; only the native view beneath it is mocked.
vi.mock('@tamo/phone/web-view', () => vi.importActual('../../../phone/web-view/index.tsx'))
vi.mock('@tamo/phone/device', () => ({whichPhone: () => 'ios'}))

afterEach(() => {
  vi.useRealTimers()
  phone.setNetwork(true)
})

const url = 'https://files.example.com/a.mp4'
/**
 * Read anew for each event, since a later render may have passed other handlers.
 */
const view = () => drawn.mock.lastCall?.[0]
const end = () => act(() => void view()?.onLoadProgress({nativeEvent: {url, progress: 1}}))
/**
 * The async form also lets promises settle between the timers.
 */
const wait = () => act(() => vi.advanceTimersByTimeAsync(5000))
const shows = (text: string | RegExp) => Boolean(screen.queryByText(text))

test('a film, of which an iPhone tells no end, is shown, stays when the network returns, and may still fail', async () => {
  vi.useFakeTimers()
  render(<WebPageBody url={url} />)
  expect(shows('加载中...')).toBe(true)
  end()
  await wait()
  expect(shows('加载中...')).toBe(false)
  act(() => phone.setNetwork(false))
  act(() => phone.setNetwork(true))
  expect(shows('加载中...')).toBe(false)
  act(() => view()?.onError({nativeEvent: {url}, preventDefault() {}}))
  expect(shows('页面加载失败')).toBe(true)
})

test('one that has broken off with the network begins anew with it', async () => {
  vi.useFakeTimers()
  render(<WebPageBody url={url} />)
  act(() => phone.setNetwork(false))
  end()
  await wait()
  expect(shows(/^网络不可用/)).toBe(true)
  act(() => phone.setNetwork(true))
  expect(shows('加载中...')).toBe(true)
  end()
  await wait()
  expect(shows('加载中...')).toBe(false)
})
