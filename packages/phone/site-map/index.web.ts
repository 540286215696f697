import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import type {NativeMapLaunchParams, SiteMap} from './types'

// Not stored: the record holds a token.
let opened: {screen: string; record: NativeMapLaunchParams} | undefined
offerKnob('siteMap', () => opened)

const open = (screen: string) => (record: NativeMapLaunchParams) => {
  opened = {screen, record}
  Alert.alert(screen, `手机自带的地图页面\n编号：${record.pointId ?? '无'}`, [{text: '关闭'}])
}

export const PushNativeMapManager: SiteMap | undefined = {
  OpenPointDetail: open('点位详情'),
  OpenBusinessDetail: open('商圈详情'),
}
