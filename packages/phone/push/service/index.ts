/*
 * Gives access to the native side of push: starting the service, its channels, and word of opened
 * notifications. The module or its substitute is chosen once, at load.
 */
import {NativeEventEmitter, NativeModules} from 'react-native'
import type {NotificationCenter, PushService, ThirdPush} from './types'

const {PushModule} = NativeModules

const absent: PushService = {
  // Starting is the one call that fails without a module; the others pass quietly, so callers
  // needn't check first.
  start: () => Promise.reject(new Error('this phone has no push service')),
  showInForeground: async () => {},
  startVendorChannels: async () => ({}),
  createChannel: async () => {},
  onOpened() {},
}

const bound = (module: NonNullable<typeof PushModule>): PushService => ({
  start: (appKey, appSecret) => module.start(appKey, appSecret),
  showInForeground: shown => module.showInForeground(shown),
  startVendorChannels: () => module.startVendorChannels(),
  createChannel: channel => module.createChannel(channel),
  // The emitter is made only when someone listens, and only with a module there: on an iPhone its
  // constructor refuses a missing one.
  onOpened: callback =>
    new NativeEventEmitter(module).addListener('onNotificationOpened', opened => callback(opened as never)),
})

export const pushService = PushModule ? bound(PushModule) : absent

/**
 * This and the next one have no substitute, so callers have to allow for undefined.
 */
export const ThirdPushModule: ThirdPush | undefined = NativeModules.ThirdPushModule

export const RemoteNotificationCenter: NotificationCenter | undefined = NativeModules.RemoteNotificationCenter
