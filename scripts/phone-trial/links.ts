import assert from 'node:assert/strict'
import {setTimeout as pause} from 'node:timers/promises'
import type * as Settings from '../../packages/core/settings'
import type {RoomOf} from './rooms'

/** What the app has handed to the phone's other apps. */
export const opened: string[] = []

/** A phone denies having an app for a link whose scheme the native project doesn't list, and opens it all the same. */
const links = {
  canOpenURL: async () => false,
  openURL: async (url: string) => void opened.push(url),
}

export const linkModules = {IntentAndroid: links, LinkingManager: links}

/** Asked for by the web page that is open. */
export async function tryCall(roomOf: RoomOf, platform: string, post: (url: string, frame: object) => void) {
  const {settings} = await roomOf<typeof Settings>('@tamo/core/settings')
  post(`${settings.apiUrl}/test-page`, {method: 'openTellCall', data: ' 0755 1#2'})
  for (let waited = 0; waited < 100 && !opened.length; waited++) await pause(50)
  assert.deepEqual(opened, [platform === 'ios' ? 'tel:0755%201%232' : 'tel:0755 1%232'])
}
