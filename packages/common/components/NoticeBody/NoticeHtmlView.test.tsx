/*
 * These tests put a mock in place of the native web view and call the handlers that NoticeHtmlView
 * gives it, as a phone would. They check which requests and messages end in links.open and which
 * stay inside.
 */
import {links} from '@tamo/phone/links'
import {render} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {NoticeHtmlView} from './NoticeHtmlView'

type Native = {
  onShouldStartLoadWithRequest(request: object): boolean
  onMessage(message: object): void
}
/**
 * vi.mock is hoisted above the imports, so the mock that its factory uses has to be hoisted, too.
 */
const drawn = vi.hoisted(() => vi.fn((_: Native) => null))
vi.mock('react-native-webview', () => ({WebView: drawn}))
vi.mock('@tamo/phone/web-view', () => vi.importActual('../../../phone/web-view/index.tsx'))

const page = 'https://a.example/'

test.each([
  [{url: page}, 'opens outside'],
  [{url: page, isTopFrame: true}, 'opens outside'],
  [{url: page, isTopFrame: false}, 'loads'],
  [{url: 'about:blank#part', isTopFrame: true}, 'loads'],
])('on a phone, in an announcement, %o %s', (request, outcome) => {
  const open = vi.spyOn(links, 'open').mockReset().mockResolvedValue()
  render(<NoticeHtmlView data="" />)
  const loads = drawn.mock.lastCall?.[0].onShouldStartLoadWithRequest(request)
  expect([loads, open.mock.calls.length]).toEqual(outcome === 'loads' ? [true, 0] : [false, 1])
})

test('a pressed link opens outside, all else that the text posts goes to its owner', () => {
  const open = vi.spyOn(links, 'open').mockReset().mockResolvedValue()
  const onMessage = vi.fn()
  render(<NoticeHtmlView data="" onMessage={onMessage} />)
  const post = (data: string) => drawn.mock.lastCall?.[0].onMessage({nativeEvent: {data, url: 'about:blank'}})
  // Only the first of the three has the prefix and opens the page. The bare address and the height
  // both reach onMessage, hence two calls.
  for (const data of [`link:${page}`, page, '120']) post(data)
  expect(open.mock.calls).toEqual([[page]])
  expect(onMessage).toHaveBeenCalledTimes(2)
})
