import {render} from '@testing-library/react'
import type {FunctionComponent} from 'react'
import {expect, test, vi} from 'vitest'
import type {WebViewProps} from './types'

const drawn = vi.hoisted(() => vi.fn((_: {source: object}) => null))
vi.mock('../device', () => ({whichPhone: () => 'ios'}))
vi.mock('react-native-webview', () => ({WebView: drawn}))

// With its suffix: the tests would get the browser's otherwise.
const {WebView} = await vi.importActual<{WebView: FunctionComponent<WebViewProps>}>('./index.tsx')

const url = 'https://h/a?from=%E9%A6%96&store=单#/b'

test('the phone is asked for no view before there is an address', () => {
  const {rerender} = render(<WebView />)
  rerender(<WebView url="" />)
  expect(drawn).not.toHaveBeenCalled()
  rerender(<WebView url="https://h/" />)
  expect(drawn.mock.lastCall?.[0].source).toEqual({uri: 'https://h/'})
})

test('an iPhone gets an address without signs that it would escape, and what else belongs to the request', () => {
  render(<WebView url={url} native={{source: {uri: url, headers: {a: 'b'}}}} />)
  const uri = 'https://h/a?from=%E9%A6%96&store=%E5%8D%95#/b'
  expect(drawn.mock.lastCall?.[0].source).toEqual({uri, headers: {a: 'b'}})
})
