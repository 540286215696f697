/*
 * Wraps two native modules for the sign-in by WeChat: one answers through the promise of its
 * request, the other through events. Where a module is absent, the checks give false and a request
 * is rejected.
 */
import {NativeEventEmitter, NativeModules} from 'react-native'
import {askedAnswers} from '../askedAnswers'
import type {WeChatLogin, WeChatSdk} from './types'

const {WeChat, WeChatLoginBridge} = NativeModules
const {ask, ifAsked} = askedAnswers()
const absent = () => Promise.reject(new Error('this phone has no sign-in by WeChat'))

export const weChatSdk: WeChatSdk = {
  isWXAppInstalled: async () => Boolean(await WeChat?.isWXAppInstalled()),
  sendAuthRequest: (scope, state) => WeChat?.sendAuthRequest(scope, state) ?? absent(),
}

export const weChatLogin: WeChatLogin = {
  registerApp: async (appId, universalLink) => Boolean(await WeChatLoginBridge?.registerApp(appId, universalLink)),
  isInstalled: async () => Boolean(await WeChatLoginBridge?.isInstalled()),
  sendAuthRequest() {
    // Comes before the native call, so that no answer can arrive ahead of it.
    ask()
    return WeChatLoginBridge?.sendAuthRequest() ?? absent()
  },
  addListeners({onSuccess, onError, onCancel}) {
    // Without the module there is no emitter, the three subscriptions are undefined, and the
    // returned operation does nothing.
    const emitter = WeChatLoginBridge && new NativeEventEmitter(WeChatLoginBridge)
    const subscriptions = [
      emitter?.addListener('onWeChatLoginSuccess', ifAsked(onSuccess)),
      emitter?.addListener('onWeChatLoginError', ifAsked(onError)),
      emitter?.addListener('onWeChatLoginCancel', ifAsked(onCancel)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription?.remove()
    }
  },
}
