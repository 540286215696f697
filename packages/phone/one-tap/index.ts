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

function bound(): OneTap {
  const emitter = new NativeEventEmitter(OneTapModule)
  return {
    EVENTS,
    init: key => OneTapModule.init(key),
    checkEnvAvailable: () => OneTapModule.checkEnvAvailable(),
    getOperatorType: () => OneTapModule.getOperatorType(),
    prefetch: () => OneTapModule.prefetch(),
    setUIConfig: settings => OneTapModule.setUIConfig(settings),
    onePass: () => OneTapModule.onePass(),
    hideLoginLoading: () => OneTapModule.hideLoginLoading(),
    quitLoginPage: () => OneTapModule.quitLoginPage(),
    addListener: (event, handler) => emitter.addListener(event, event => handler(event as never)),
  }
}

export const oneTap: OneTap = OneTapModule ? bound() : absent
