/*
 * Plays Feishu's sign-in from a record that the knobs read and change. Starting resolves to true
 * at once, and the outcome follows as a device event, which `listen` hears.
 */
import {DeviceEventEmitter} from 'react-native'
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {FeishuLogin} from './types'

export type {FeishuResult} from './types'

type Answer = 'success' | 'cancel' | 'error'

/** Who is signed in to Feishu on this phone, and what they answer when it asks them; no account: not installed. */
const feishu = phoneRecord('feishu', {account: 'zhouhm', answer: 'success' as Answer})
offerKnob('feishu', feishu.get)
// Only the given fields change: `{answer: 'cancel'}` keeps the account.
offerKnob('setFeishu', (part: Partial<{account: string; answer: Answer}>) => feishu.set({...feishu.get(), ...part}))

const outcomes = {success: 'onFeishuLoginSuccess', cancel: 'onFeishuLoginCancel', error: 'onFeishuLoginError'}

export const feishuLogin: FeishuLogin = {
  isFeishuInstalled: async () => Boolean(feishu.get().account),
  initFeishuLogin() {},
  setFeishuConfig() {},
  async startFeishuLogin() {
    const {account, answer} = feishu.get()
    const result = answer === 'success' ? {code: account} : {}
    // Account and answer were read before the delay, so a knob turned meanwhile counts from the
    // next start.
    setTimeout(() => DeviceEventEmitter.emit(outcomes[answer], result), 300)
    return true
  },
  listen(event, handler) {
    const subscription = DeviceEventEmitter.addListener(event, handler)
    return () => subscription.remove()
  },
}
