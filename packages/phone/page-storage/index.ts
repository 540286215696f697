import {TurboModuleRegistry} from 'react-native'
import type {Spec} from 'react-native-webview/src/NativeRNCWebViewModule'

/** Pages that are being closed still write. */
const CLOSING = 500

/** Empties what web pages have stored on the phone, cookies included. Fails where the phone has no web view at the time. */
export async function emptyPageStorage() {
  await new Promise(resolve => setTimeout(resolve, CLOSING))
  await TurboModuleRegistry.getEnforcing<Spec>('RNCWebViewModule').removeWebsiteData()
}
