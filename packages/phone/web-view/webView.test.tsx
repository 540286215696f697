/*
 * Asks the web view, for different props, whether a request may load inside it. The native view is
 * a mock whose last props hold the deciding handler, and a spy on `links` shows what went outside
 * instead.
 */
import {render} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {links} from '../links'
import type {WebViewProps} from './types'

type Native = {onShouldStartLoadWithRequest(request: object): boolean}
const drawn = vi.hoisted(() => vi.fn((_: Native) => null))
vi.mock('react-native-webview', () => ({WebView: drawn}))

const page = {url: 'https://a.example/'}
const text = {html: '<p>', reading: true}
// A request without `isTopFrame` fares like one in the top frame: in a text for reading, both open
// outside.
test.each<[object, object, 'loads' | 'opens outside']>([
  [page, {url: 'https://b.example/'}, 'loads'],
  [page, {url: 'tel:10086'}, 'opens outside'],
  [{html: '<p>'}, {url: 'https://b.example/'}, 'loads'],
  [text, {url: 'https://b.example/'}, 'opens outside'],
  [text, {url: 'https://b.example/', isTopFrame: true}, 'opens outside'],
  [text, {url: 'https://b.example/', isTopFrame: false}, 'loads'],
  [text, {url: 'about:blank#part', isTopFrame: true}, 'loads'],
])('on a phone, in %o, %o %s', async (props, request, outcome) => {
  // The spy is the same in each row, so its count starts again from zero.
  const open = vi.spyOn(links, 'open').mockReset().mockResolvedValue()
  const {WebView} = await vi.importActual<{WebView(props: WebViewProps): null}>('./index.tsx')
  render(<WebView {...(props as WebViewProps)} />)
  const loads = drawn.mock.lastCall?.[0].onShouldStartLoadWithRequest(request)
  // Exactly one of the two happens: [true, 0] loads and opens nothing, [false, 1] does the
  // reverse.
  expect([loads, open.mock.calls.length]).toEqual(outcome === 'loads' ? [true, 0] : [false, 1])
})
