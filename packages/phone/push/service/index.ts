import {NativeEventEmitter, NativeModules} from 'react-native'
import type {NotificationCenter, PushService, ThirdPush} from './types'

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

export const ThirdPushModule: ThirdPush | undefined = NativeModules.ThirdPushModule

export const RemoteNotificationCenter: NotificationCenter | undefined = NativeModules.RemoteNotificationCenter
