/*
 * Calls the handlers of the app's web view directly, as the native view would, and compares what
 * the app then opens outside it. The list of opened addresses is shared with the trial of links,
 * so it is emptied first.
 */
import assert from 'node:assert/strict'
import type * as Settings from '../../packages/core/settings'
import {opened} from './links'
import type {RoomOf} from './rooms'

type Handler = (event: {nativeEvent: object}) => void
type WebView = {
  newSource: {uri?: string; baseUrl?: string}
  onShouldStartLoadWithRequest: Handler
  onMessage: Handler
}

/** What only a phone's web view does, with the test page in it. */
export async function tryWebPages(roomOf: RoomOf, platform: string, view?: object) {
  const {newSource, onShouldStartLoadWithRequest, onMessage} = view as WebView
  const {settings} = await roomOf<typeof Settings>('@tamo/core/settings')
  const url = `${settings.apiUrl}/test-page`
  const origin = new URL(url).origin
  const direct = platform === 'ios'
  assert.deepEqual([newSource.uri, newSource.baseUrl], direct ? [url, undefined] : [undefined, `${origin}/app-entry`])

  opened.length = 0
  // The name holds the same character twice, once encoded and once plain. On iOS both are expected
  // encoded, and the first not encoded a second time.
  const own = `${settings.linkScheme}://approval?name=%E5%8D%95单`
  for (const address of ['about:blank', `${url}/second`, 'tel:10086', own])
    onShouldStartLoadWithRequest({nativeEvent: {url: address, lockIdentifier: 1}})
  for (const sender of ['https://evil.example', origin]) onMessage({nativeEvent: {url: sender, data: own}})
  // The app's own link goes in three times, once as an address and twice as a message, but is
  // expected once.
  assert.deepEqual(opened, ['tel:10086', direct ? own.replace('单', '%E5%8D%95') : own])
}
