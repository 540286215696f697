/*
 * Answers with fixed replies as JSON texts after 200 milliseconds. The shape of a location follows
 * the simulated phone, and without a granted permission the answer is a record that holds only q.
 */
import {whichPhone} from '../device'
import {stateOf} from '../permissions/states.web'
import type {LocationSdk} from './types'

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
  getLocation: () => later(stateOf('location') === 'granted' ? replies[whichPhone()] : {q: '缺少定位权限'}),
  // The coordinates are ignored, so every point has the same address.
  reverseGeocode: () => later({formattedAddress}),
}
