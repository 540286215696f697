import {NativeModules, Platform} from 'react-native'
import DeviceInfo from 'react-native-device-info'
import type {Permission as LibraryPermission} from 'react-native-permissions'
import {whichPhone} from '../device'
import {inTurn} from './inTurn'
import {android} from './named'
import type {Permission, Permissions} from './types'
import {unlessLost} from './unlessLost'

export type {Permission, PermissionState} from './types'

const {MobileAuthManager, PushNativeMapManager} = NativeModules

const library = () => import('react-native-permissions')

async function request(wanted: Permission[]) {
  // Android 12 ignores a request for the exact location that leaves out the rough one.
  const rough = wanted.includes('android.permission.ACCESS_FINE_LOCATION') ? android('ACCESS_COARSE_LOCATION') : []
  // The library's types lack the permission for notifications; its native side takes any name.
  const names = [...wanted, ...rough] as LibraryPermission[]
  const {requestMultiple, checkMultiple} = await library()
  const states = (await unlessLost(() => requestMultiple(names))) ?? (await checkMultiple(names))
  return Promise.all(
    wanted.map(permission => {
      const state = states[permission as LibraryPermission]
      // An iPhone says so of Bluetooth that is switched off, whatever the person has chosen.
      return state === 'unavailable' ? permissions.check(permission) : state
    }),
  )
}

export const permissions: Permissions = {
  apiLevel: () => (whichPhone() === 'android' ? Number(Platform.Version) : 0),
  check: async permission => (await library()).check(permission as LibraryPermission),
  request: (...wanted) => inTurn(() => request(wanted)),
  openSettings: async () => (await library()).openSettings(),
  hasCamera: () => DeviceInfo.isCameraPresentSync(),
  holdsAllFiles: () =>
    new Promise(answer =>
      MobileAuthManager ? MobileAuthManager.checkStorageManagerPermission(answer) : answer(false),
    ),
  requestAllFiles:
    PushNativeMapManager?.requestManageExternalStoragePermission &&
    (async () => Boolean(await PushNativeMapManager.requestManageExternalStoragePermission?.())),
}
