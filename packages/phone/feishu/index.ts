/*
 * Passes the sign-in on to the native module. Where that is absent, Feishu counts as not
 * installed, the other calls give undefined, and `listen` returns an operation that does nothing.
 */
import {NativeEventEmitter, NativeModules} from 'react-native'
import {askedAnswers} from '../askedAnswers'
import type {FeishuLogin} from './types'

export type {FeishuResult} from './types'

const {FeishuLoginBridge} = NativeModules
const emitter = FeishuLoginBridge && new NativeEventEmitter(FeishuLoginBridge)
const {ask, ifAsked} = askedAnswers()

export const feishuLogin: FeishuLogin = {
  isFeishuInstalled: async () => Boolean(await FeishuLoginBridge?.isFeishuInstalled()),
  initFeishuLogin: appId => FeishuLoginBridge?.initFeishuLogin(appId),
  setFeishuConfig: (...values) => FeishuLoginBridge?.setFeishuConfig(...values),
  async startFeishuLogin() {
    // Comes before the native call, so that no answer can overtake it.
    ask()
    return FeishuLoginBridge?.startFeishuLogin()
  },
  listen(event, handler) {
    // The three outcomes pass through `ifAsked`; `onFeishuLogin` reaches its handler directly.
    const isAnswer = event !== 'onFeishuLogin'
    const subscription = emitter?.addListener(event, isAnswer ? ifAsked(handler) : handler)
    return () => subscription?.remove()
  },
}
