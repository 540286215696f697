import {NativeModules, PermissionsAndroid, Platform} from 'react-native'
import {whichPhone} from '../device'
import type {LocationPermission, LocationSdk} from './types'

export const AMapSdk: LocationSdk = {
  getLocation: async () => NativeModules.AMapSdk?.getLocation(),
  reverseGeocode: async (longitude, latitude) => NativeModules.AMapSdk?.reverseGeocode(longitude, latitude),
}

const inUse = ['android.permission.ACCESS_COARSE_LOCATION', 'android.permission.ACCESS_FINE_LOCATION'] as const
const inBackground = 'android.permission.ACCESS_BACKGROUND_LOCATION'

export const locationPermission: LocationPermission = {
  // On an iPhone the location service itself tells that it may not.
  isGranted: async () =>
    whichPhone() === 'ios' || (await Promise.all(inUse.map(name => PermissionsAndroid.check(name)))).every(Boolean),
  async request() {
    if (whichPhone() === 'ios') return
    for (const name of Number(Platform.Version) > 23 ? ([...inUse, inBackground] as const) : inUse) {
      try {
        if (!(await PermissionsAndroid.check(name))) await PermissionsAndroid.request(name)
      } catch (error) {
        console.log('requestPermissions: [ERROR] =>', error)
      }
    }
  },
}
