import {whichPhone} from '../device'
import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import {permission} from './permission.web'
import type {LocationPermission, LocationSdk} from './types'

offerKnob('setLocationPermission', permission.set)

const [latitude, longitude] = [22.5405, 113.9544]
const [province, city, district, adcode] = ['广东省', '深圳市', '南山区', '440305']
const formattedAddress = '广东省深圳市南山区科苑路15号'

/** Android leaves the address out, as it often does indoors. */
const replies = {
  android: {t: latitude, u: longitude, k: '中国', d: province, e: city, f: district, h: adcode, i: ''},
  ios: {latitude, longitude, regeocode: {country: '中国', province, city, district, adcode, formattedAddress}},
}

const later = (reply: object) => new Promise<string>(answer => setTimeout(answer, 200, JSON.stringify(reply)))

export const AMapSdk: LocationSdk = {
  getLocation: () => later(permission.get() === 'granted' ? replies[whichPhone()] : {q: '缺少定位权限'}),
  reverseGeocode: () => later({formattedAddress}),
}

export const locationPermission: LocationPermission = {
  isGranted: async () => permission.get() === 'granted',
  async request() {
    if (whichPhone() === 'ios' || permission.get() !== 'unasked') return
    const granted = await new Promise<boolean>(answer =>
      Alert.alert('位置信息', '是否允许 Orvane 获取此设备的位置？', [
        {text: '禁止', style: 'cancel', onPress: () => answer(false)},
        {text: '允许', onPress: () => answer(true)},
      ]),
    )
    permission.set(granted ? 'granted' : 'refused')
  },
}
