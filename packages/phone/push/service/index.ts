import {Linking, NativeEventEmitter, NativeModules, PermissionsAndroid, Platform} from 'react-native'
import {whichPhone} from '../../device'
import type {NoticePermission, NotificationCenter, PushService, ThirdPush} from './types'

const {PushModule} = NativeModules

const absent: PushService = {
  start: () => Promise.reject(new Error('this phone has no push service')),
  showInForeground: async () => {},
  startVendorChannels: async () => ({}),
  createChannel: async () => {},
  onOpened() {},
}

const bound: PushService = {
  start: (appKey, appSecret) => PushModule.start(appKey, appSecret),
  showInForeground: shown => PushModule.showInForeground(shown),
  startVendorChannels: () => PushModule.startVendorChannels(),
  createChannel: channel => PushModule.createChannel(channel),
  onOpened: callback =>
    new NativeEventEmitter(PushModule).addListener('onNotificationOpened', opened => callback(opened as never)),
}

export const pushService = PushModule ? bound : absent

const FIRST_ANDROID_THAT_ASKS = 33

export const noticePermission: NoticePermission = {
  async request() {
    if (whichPhone() === 'ios' || Number(Platform.Version) < FIRST_ANDROID_THAT_ASKS) return true
    return (await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS')) === 'granted'
  },
  openSettings: () => Linking.openSettings().catch(error => console.warn('the settings did not open', error)),
}

export const ThirdPushModule: ThirdPush | undefined = NativeModules.ThirdPushModule

export const RemoteNotificationCenter: NotificationCenter | undefined = NativeModules.RemoteNotificationCenter
