/*
 * Finds the phone's place through the map service and brings the replies of both platforms to the
 * same field names. `locate` does the work for two callers that differ in handling failure:
 * `getLocationInfo` fills gaps with empty values but lets an unreadable reply throw, while
 * `getPageLocation` turns that into null. Both check the permission first, without prompting, and
 * answer with Beijing if it is missing.
 */
import {whichPhone} from '@tamo/phone/device'
import {AMapSdk} from '@tamo/phone/location'
import {showSystemToast} from '@tamo/phone/system-toast'
import {showToast} from '@tamo/theme/floating'
import {devicePermissions} from '../device-permissions'

/**
 * The key under which Android's reply holds each field; iOS replies are not read through this
 * table.
 */
const androidKeys = {
  latitude: 't',
  longitude: 'u',
  country: 'k',
  province: 'd',
  city: 'e',
  formattedAddress: 'i',
  district: 'f',
  citycode: 'g',
  adcode: 'h',
  street: 'l',
  number: 'n',
  poiName: 'j',
  aoiName: 'm',
}

type Degrees = 'latitude' | 'longitude'

export type LocationInfo = Partial<
  Record<Degrees, number> & Record<Exclude<keyof typeof androidKeys, Degrees> | 'address' | 'currentName', string>
>

const beijing = () => ({adcode: '110000', city: '北京'})

/**
 * A failed call or an empty reply gives undefined, but text that is not JSON makes this throw.
 */
async function replyTo(call: Promise<string | undefined>) {
  const text = await call.catch(error => console.log('the location service failed', error))
  return text ? JSON.parse(text) : undefined
}

async function locate(tell: (text: string) => void): Promise<LocationInfo | null> {
  const reply = await replyTo(AMapSdk.getLocation())
  if (!reply || typeof reply !== 'object') return null
  if (reply.q === '缺少定位权限') {
    tell('定位服务没有开启，请在设置中打开定位服务开关')
    return null
  }
  // On iOS the fields of `regeocode` are lifted to the top and win over others of the same name.
  const place: LocationInfo =
    whichPhone() === 'ios'
      ? {...reply, ...reply.regeocode}
      : Object.fromEntries(Object.entries(androidKeys).map(([name, key]) => [name, reply[key]]))
  const {latitude, longitude} = place
  // Only coordinates without an address need the second lookup. A coordinate of 0 counts as
  // missing.
  if (place.formattedAddress || !latitude || !longitude) return place
  // Caught here so that an unreadable address does not cost the coordinates already found.
  const found = await replyTo(AMapSdk.reverseGeocode(longitude, latitude)).catch(error =>
    console.log('the address of the place is unreadable', error),
  )
  return {...place, formattedAddress: found?.formattedAddress ?? place.formattedAddress}
}

/** Where the phone is; Beijing where the app may not know. */
export async function getLocationInfo(): Promise<LocationInfo> {
  if (!(await devicePermissions.checkLocationPermission())) return beijing()
  // A null place becomes an empty one, so the caller still gets `address` and `currentName`, both
  // empty.
  const place = (await locate(showSystemToast)) ?? {}
  const {province, city, district} = place
  // Missing parts join as nothing: 广东省, no city and 南山区 give 广东省南山区.
  return {...place, address: place.formattedAddress ?? '', currentName: [province, city, district].join('')}
}

/** The same for a web page, which waits for an answer: the service's own fields, or null for any failure. */
export async function getPageLocation(): Promise<LocationInfo | null> {
  try {
    return (await devicePermissions.checkLocationPermission()) ? await locate(showToast) : beijing()
  } catch (error) {
    console.log('the phone was not located', error)
    return null
  }
}
