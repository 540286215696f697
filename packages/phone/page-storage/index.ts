import {type TurboModule, TurboModuleRegistry} from 'react-native'
import type {Spec} from 'react-native-webview/src/NativeRNCWebViewModule'
import {whichPhone} from '../device'

type Networking = TurboModule & {clearCookies(answer: () => void): void}

/** Pages that are being closed still write. */
const CLOSING = 500

async function empty() {
  // Nobody waits for an answer.
  if (whichPhone() === 'ios') TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {})
  await TurboModuleRegistry.getEnforcing<Spec>('RNCWebViewModule').removeWebsiteData()
}

/**
 * Empties what web pages have stored on the phone, cookies included, and the cookies of the app's own requests, which
 * an iPhone keeps apart. Fails where the phone has no web view at the time.
 */
export async function emptyPageStorage() {
  // At once, too: Android stops the clock of an app that is left.
  await empty()
  await new Promise(resolve => setTimeout(resolve, CLOSING))
  await empty()
}
