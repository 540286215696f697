import {whichPhone} from '@tamo/phone/device'
import {AMapSdk, locationPermission} from '@tamo/phone/location'
import {showSystemToast} from '@tamo/phone/system-toast'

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

async function replyTo(call: Promise<string | undefined>) {
  const text = await call.catch(error => console.log('the location service failed', error))
  return text ? JSON.parse(text) : undefined
}

async function locate(): Promise<LocationInfo> {
  const reply = await replyTo(AMapSdk.getLocation())
  if (!reply) return {}
  if (reply.q === '缺少定位权限') {
    showSystemToast('定位服务没有开启，请在设置中打开定位服务开关')
    return {}
  }
  if (whichPhone() === 'ios') return {...reply, ...reply.regeocode}
  return Object.fromEntries(Object.entries(androidKeys).map(([name, key]) => [name, reply[key]]))
}

/** Where the phone is; Beijing where the app may not know. */
export async function getLocationInfo(): Promise<LocationInfo> {
  if (!(await locationPermission.isGranted())) return {adcode: '110000', city: '北京'}
  const place = await locate()
  const {latitude, longitude, province, city, district} = place
  if (!place.formattedAddress && latitude && longitude) {
    place.formattedAddress = (await replyTo(AMapSdk.reverseGeocode(longitude, latitude)))?.formattedAddress
  }
  return {...place, address: place.formattedAddress ?? '', currentName: [province, city, district].join('')}
}
