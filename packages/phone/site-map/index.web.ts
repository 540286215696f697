/*
 * Plays the native map screens in the browser. Calls to `PushNativeMapManager` are noted for the
 * simulator and then show an alert, or the player for a video. For follow-up records the knobs
 * take the native side: `askFollowUp` emits the map's request, and what the app returns through
 * `goBack` gathers in `handedBack`.
 */
import {emit} from '../events'
import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import {noteNativeCall} from '../simulator/nativeCall.web'
import {playVideo} from '../video-player/player.web'
import type {FlagPlantModule, NativeMapLaunchParams, SiteMap} from './types'

// Not stored: the record holds a token.
let opened: {screen: string; record: NativeMapLaunchParams} | undefined
offerKnob('siteMap', () => opened)

const open = (screen: string) => (record: NativeMapLaunchParams) => {
  // The note has the token as ***. The whole record can be had from `opened`, which keeps the
  // latest one until the page reloads.
  noteNativeCall(`PushNativeMapManager（${screen}）`, record)
  opened = {screen, record}
  Alert.alert(screen, `手机自带的地图页面\n编号：${record.pointId ?? '无'}`, [{text: '关闭'}])
}

export const PushNativeMapManager: SiteMap | undefined = {
  LookAMapPoint(point) {
    noteNativeCall('PushNativeMapManager.LookAMapPoint', point)
    Alert.alert('查看位置', '手机自带的地图页面', [{text: '关闭'}])
  },
  NativeVideoPlayer(video) {
    noteNativeCall('PushNativeMapManager.NativeVideoPlayer', video)
    playVideo(String(Object(video).url))
  },
  OpenPointDetail: open('点位详情'),
  OpenBusinessDetail: open('商圈详情'),
  OpenAMap: open('插旗系统'),
}

const handedBack: {action: string; record: object}[] = []

offerKnob('askFollowUp', (data?: unknown) => emit('BUSINESS_DISTRICT_FOLLOW_RECORD', {data}))
offerKnob('followUpsHandedBack', () => handedBack)

export const FlagPlantManager: FlagPlantModule | undefined = {
  goBack: (action, record) => void handedBack.push({action, record}),
}
