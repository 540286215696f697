/*
 * Plays the sign-in by WeChat in a browser, from a stored account and answer that the simulator's
 * knobs read and change. Both kinds of request pass through `ask`, where one settles a promise and
 * the other reaches the listeners. They share one timer, so a new request of either kind drops a
 * waiting one.
 */
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {WeChatListeners, WeChatLogin, WeChatSdk} from './types'

type Answer = 'success' | 'cancel' | 'error'

/** Who is signed in to WeChat on this phone, and what they answer when it asks them; no account: not installed. */
const weChat = phoneRecord('wechat', {account: 'zhouhm', answer: 'success' as Answer})
offerKnob('weChat', weChat.get)
offerKnob('setWeChat', (part: Partial<{account: string; answer: Answer}>) => weChat.set({...weChat.get(), ...part}))

const isInstalled = async () => Boolean(weChat.get().account)

let asking: ReturnType<typeof setTimeout> | undefined

/** WeChat shows one request at a time; an earlier one is never answered. */
function ask({onSuccess, onError, onCancel}: WeChatListeners) {
  // Read at the request: a change during the 300 ms counts from the next one on. Without an
  // account the answer is an error, whatever is chosen.
  const {account, answer} = weChat.get()
  clearTimeout(asking)
  asking = setTimeout(() => {
    if (!account || answer === 'error') onError('微信授权失败')
    else if (answer === 'cancel') onCancel()
    else onSuccess({code: account})
  }, 300)
}

export const weChatSdk: WeChatSdk = {
  isWXAppInstalled: isInstalled,
  sendAuthRequest: () =>
    new Promise((onSuccess, reject) => {
      const fail = (code: string, message: string) => reject(Object.assign(new Error(message), {code}))
      ask({onSuccess, onError: message => fail('-1', message), onCancel: () => fail('-2', '用户取消')})
    }),
}

let registered = false
let listening: WeChatListeners | undefined

export const weChatLogin: WeChatLogin = {
  async registerApp(appId, universalLink) {
    registered = Boolean(appId && universalLink)
    return registered
  },
  isInstalled,
  async sendAuthRequest() {
    if (!registered) throw new Error('the app is not registered with WeChat')
    ask({
      // Looked up when the answer comes, long after this promise has resolved. With no listeners
      // it is dropped.
      onSuccess: result => listening?.onSuccess(result),
      onError: message => listening?.onError(message),
      onCancel: () => listening?.onCancel(),
    })
  },
  addListeners(listeners) {
    listening = listeners
    return () => {
      // Ending an older subscription leaves newer listeners in place.
      if (listening === listeners) listening = undefined
    }
  },
}
