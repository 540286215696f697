/*
 * Passes calls on to the native updater and adds restartApp. The calls are wrapped in async
 * functions, so even an error thrown at once arrives as a rejected promise.
 */
import {restartApp} from '@tamo/phone/restart'
import {NativeHotUpdate} from '@tamo/phone/updater'

export {NativeHotUpdate}

/** The phone's updater of remote applications. */
const hotUpdateBridge = {
  downloadRemote: async (address: string, app: string) => NativeHotUpdate.downloadRemote(address, app),
  getInstalledRemoteVersion: async (app: string) => NativeHotUpdate.getInstalledRemoteVersion(app),
  // The one call that may be absent: without holdRemote in the native module the result is
  // undefined.
  holdRemote: async (app: string) => NativeHotUpdate.holdRemote?.(app),
  getCurrentVersion: async () => NativeHotUpdate.getCurrentVersion(),
  restartApp,
  runDownload: async (address: string, name: string, flag = false) => NativeHotUpdate.runDownload(address, name, flag),
  installApk: async (argument: unknown) => NativeHotUpdate.installApk(argument),
  hasUpdate: async (argument: unknown) => NativeHotUpdate.hasUpdate(argument),
  checkRemoteVersion: async (first: unknown, second: unknown) => NativeHotUpdate.checkRemoteVersion(first, second),
  downloadRouter: async (argument: unknown) => NativeHotUpdate.downloadRouter(argument),
}

export default hotUpdateBridge
