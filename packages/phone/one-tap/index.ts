/*
 * Gives callers one object whether or not the native module exists. With it, calls are forwarded
 * and events come through a NativeEventEmitter; without it, checkEnvAvailable answers false and
 * the other operations do nothing, so no caller needs a check of its own.
 */
import {NativeEventEmitter, NativeModules} from 'react-native'
import type {OneTap} from './types'

export type {OneTapEvent} from './types'

const {OneTapModule} = NativeModules
const EVENTS = {onTokenSuccess: 'onTokenSuccess', onTokenFailed: 'onTokenFailed'}

const absent: OneTap = {
  EVENTS,
  init: async () => {},
  checkEnvAvailable: async () => false,
  getOperatorType: async () => {},
  prefetch: async () => {},
  setUIConfig: async () => {},
  onePass: async () => {},
  hideLoginLoading() {},
  quitLoginPage() {},
  addListener: () => ({remove() {}}),
}

function bound(module: NonNullable<typeof OneTapModule>): OneTap {
  // On an iPhone NativeEventEmitter throws without a module, so it is made only here, where one is
  // present.
  const emitter = new NativeEventEmitter(module)
  return {
    EVENTS,
    init: key => module.init(key),
    checkEnvAvailable: () => module.checkEnvAvailable(),
    getOperatorType: () => module.getOperatorType(),
    prefetch: () => module.prefetch(),
    setUIConfig: settings => module.setUIConfig(settings),
    onePass: () => module.onePass(),
    hideLoginLoading: () => module.hideLoginLoading(),
    quitLoginPage: () => module.quitLoginPage(),
    addListener: (event, handler) => emitter.addListener(event, event => handler(event as never)),
  }
}

/**
 * Decided once, while this module loads.
 */
export const oneTap: OneTap = OneTapModule ? bound(OneTapModule) : absent
