/*
 * Tells which phone the app runs on. The plain facts are read once, on loading, the two promised
 * ones at each call.
 */
import {Platform} from 'react-native'
import DeviceInfo from 'react-native-device-info'
import type {DeviceFacts, PhoneKind} from './types'

export type {PhoneKind} from './types'

/**
 * Whatever isn't iOS counts as Android.
 */
export const whichPhone = (): PhoneKind => (Platform.OS === 'ios' ? 'ios' : 'android')

export const deviceFacts: DeviceFacts = {
  deviceId: DeviceInfo.getDeviceId(),
  systemName: DeviceInfo.getSystemName(),
  systemVersion: DeviceInfo.getSystemVersion(),
  model: DeviceInfo.getModel(),
  brand: DeviceInfo.getBrand(),
  uniqueId: () => DeviceInfo.getUniqueId(),
  deviceName: () => DeviceInfo.getDeviceName(),
}
