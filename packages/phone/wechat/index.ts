import {NativeEventEmitter, NativeModules} from 'react-native'
import type {WeChatLogin, WeChatSdk} from './types'

const {WeChat, WeChatLoginBridge} = NativeModules

export const weChatSdk: WeChatSdk = {
  isWXAppInstalled: async () => Boolean(await WeChat?.isWXAppInstalled()),
  sendAuthRequest: async (scope, state) => WeChat.sendAuthRequest(scope, state),
}

export const weChatLogin: WeChatLogin = {
  registerApp: async (appId, universalLink) => Boolean(await WeChatLoginBridge?.registerApp(appId, universalLink)),
  isInstalled: async () => Boolean(await WeChatLoginBridge?.isInstalled()),
  sendAuthRequest: async () => WeChatLoginBridge.sendAuthRequest(),
  addListeners({onSuccess, onError, onCancel}) {
    const emitter = WeChatLoginBridge && new NativeEventEmitter(WeChatLoginBridge)
    const subscriptions = [
      emitter?.addListener('onWeChatLoginSuccess', onSuccess),
      emitter?.addListener('onWeChatLoginError', onError),
      emitter?.addListener('onWeChatLoginCancel', onCancel),
    ]
    return () => {
      for (const subscription of subscriptions) subscription?.remove()
    }
  },
}
