import {TurboModuleRegistry} from 'react-native'
import type {Spec} from 'react-native-webview/src/NativeRNCWebViewModule'

/** Pages that are being closed still write. */
const CLOSING = 500

/** Empties what web pages have stored on the phone, cookies included. Fails where the phone has no web view at the time. */
export async function emptyPageStorage() {
  const webViews = TurboModuleRegistry.getEnforcing<Spec>('RNCWebViewModule')
  // At once, too: Android stops the clock of an app that is left.
  await webViews.removeWebsiteData()
  await new Promise(resolve => setTimeout(resolve, CLOSING))
  await webViews.removeWebsiteData()
}
