import {settings} from '@tamo/core/settings'
import type {PhoneKind} from '@tamo/phone/device'

export type Place = {
  /** The name of the place. */
  location?: string
  /** Its address. */
  pointLocation?: string
  /** Its coordinates, in GCJ-02. */
  distance?: {latitude: number | string; longitude: number | string}
}

export type MapChoice = {label: string; value: 'GaoDei' | 'BaiDu' | 'AppLe'; link: string; downloadPage?: string}

// Half of a character, as the cutting of a long name leaves it, can't be encoded.
const encoded = (value?: string | number) => encodeURIComponent(String(value ?? '').replace(/[\ud800-\udfff]/gu, ''))

/** The map apps that a phone is offered, each with its link to the place. */
export function mapChoices(phone: PhoneKind, {location, pointLocation, distance}: Place): MapChoice[] {
  const ios = phone === 'ios'
  const title = encoded(location || '目标位置')
  const address = encoded(pointLocation)
  const lat = encoded(distance?.latitude)
  const lon = encoded(distance?.longitude)
  const source = `${ios ? 'ios' : 'andr'}.corvexa.tamo`

  const amap: MapChoice = {
    label: '高德地图',
    value: 'GaoDei',
    link: `${phone}amap://viewMap?sourceApplication=Orvane&poiname=${address}&lat=${lat}&lon=${lon}${ios ? '&dev=0' : ''}`,
    downloadPage: settings.mapDownloadUrls.amap[phone],
  }
  const baidu: MapChoice = {
    label: '百度地图',
    value: 'BaiDu',
    link: `baidumap://map/marker?location=${lat},${lon}&title=${title}&content=${address}&coord_type=gcj02&src=${source}`,
    downloadPage: settings.mapDownloadUrls.baidu[phone],
  }
  const apple: MapChoice = {
    label: 'APPLE地图',
    value: 'AppLe',
    link: `${settings.appleMapsUrl}/?ll=${lat},${lon}&q=${address}&dirflg=driver`,
  }
  return ios ? [amap, baidu, apple] : [amap, baidu]
}
