import {phoneRecord} from '../simulator/index.web'

/** The simulator sets these by itself: the app fetches the script of the map apps only when it needs it. */
export const knownMapApps = {
  amap: {name: '高德地图', schemes: ['androidamap', 'iosamap'], installed: phoneRecord('amap', true)},
  baidu: {name: '百度地图', schemes: ['baidumap'], installed: phoneRecord('baidu-map', false)},
}
