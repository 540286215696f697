/*
 * Forwards to the native module; without it both operations resolve to undefined.
 */
import {NativeModules} from 'react-native'
import type {LocationSdk} from './types'

export const AMapSdk: LocationSdk = {
  getLocation: async () => NativeModules.AMapSdk?.getLocation(),
  reverseGeocode: async (longitude, latitude) => NativeModules.AMapSdk?.reverseGeocode(longitude, latitude),
}
