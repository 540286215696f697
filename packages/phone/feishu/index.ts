import {NativeEventEmitter, NativeModules} from 'react-native'
import type {FeishuLogin} from './types'

export type {FeishuResult} from './types'

const {FeishuLoginBridge} = NativeModules
const emitter = FeishuLoginBridge && new NativeEventEmitter(FeishuLoginBridge)

export const feishuLogin: FeishuLogin = {
  isFeishuInstalled: async () => Boolean(await FeishuLoginBridge?.isFeishuInstalled()),
  initFeishuLogin: appId => FeishuLoginBridge?.initFeishuLogin(appId),
  setFeishuConfig: (...values) => FeishuLoginBridge?.setFeishuConfig(...values),
  startFeishuLogin: async () => FeishuLoginBridge?.startFeishuLogin(),
  listen(event, handler) {
    const subscription = emitter?.addListener(event, handler)
    return () => subscription?.remove()
  },
}
