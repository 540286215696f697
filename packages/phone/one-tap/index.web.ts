/*
 * Plays the carrier's sign-in page in a browser: knobs set what it will answer, and `oneTap` gives
 * the app the interface it would have on a phone. `onePass` opens the page, `answerOneTap` then
 * emits a token or a refusal, and handlers added with `addListener` hear it. Both share `page`,
 * which an answer leaves open until `quitLoginPage`.
 */
import {DeviceEventEmitter} from 'react-native'
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {OneTap} from './types'

export type {OneTapEvent} from './types'

const available = phoneRecord('one-tap', true)
const ownNumber = phoneRecord('own-number', '13911110001')
const page = {open: false, loading: false}

offerKnob('setOneTap', available.set)
offerKnob('ownNumber', ownNumber.get)
offerKnob('setOwnNumber', ownNumber.set)
// A copy, so that its caller can't change `page` through it.
offerKnob('oneTapPage', () => ({...page}))

const EVENTS = {onTokenSuccess: 'one-tap.success', onTokenFailed: 'one-tap.failed'}

/** The person's answer on the carrier's page: 600000 agrees, anything else is the kit's reason against it. */
offerKnob('answerOneTap', (code = 600000) => {
  if (!page.open) return false
  if (code !== 600000) DeviceEventEmitter.emit(EVENTS.onTokenFailed, {code: String(code), msg: '用户取消登录'})
  else {
    // Set before the event, since a handler may call `hideLoginLoading` at once and would
    // otherwise be overruled.
    page.loading = true
    DeviceEventEmitter.emit(EVENTS.onTokenSuccess, {code: '600000', token: `one-tap-${ownNumber.get()}`})
  }
  return true
})

export const oneTap: OneTap = {
  EVENTS,
  async init(key) {
    if (!key) throw new Error('one-tap sign-in has no key')
  },
  checkEnvAvailable: async () => available.get(),
  getOperatorType: async () => 'CMCC',
  prefetch: async () => {},
  setUIConfig: async () => {},
  async onePass() {
    page.open = true
  },
  hideLoginLoading() {
    page.loading = false
  },
  quitLoginPage() {
    page.open = false
    page.loading = false
  },
  addListener: (event, handler) => DeviceEventEmitter.addListener(event, handler),
}
