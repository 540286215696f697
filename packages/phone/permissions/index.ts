import {NativeModules, Platform} from 'react-native'
import {check, openSettings, requestMultiple} from 'react-native-permissions'
import {whichPhone} from '../device'
import type {Permissions} from './types'

export type {Permission, PermissionState} from './types'

const {PushNativeMapManager} = NativeModules

export const permissions: Permissions = {
  apiLevel: () => (whichPhone() === 'android' ? Number(Platform.Version) : 0),
  check,
  async request(...wanted) {
    const states = await requestMultiple(wanted)
    return wanted.map(permission => states[permission])
  },
  openSettings: () => openSettings(),
  requestAllFiles:
    PushNativeMapManager?.requestManageExternalStoragePermission &&
    (() => PushNativeMapManager.requestManageExternalStoragePermission()),
}
