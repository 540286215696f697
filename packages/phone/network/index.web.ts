import {Alert} from '../react-native/Alert.web'
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {Network} from './types'

const signal = phoneRecord('network', true)
offerKnob('setNetwork', signal.set)
offerKnob('network', signal.get)

export const network: Network = {
  isConnected: async () => signal.get(),
  listen(listener) {
    listener(signal.get())
    return signal.listen(listener)
  },
  openSettings() {
    const turn = {text: signal.get() ? '关闭网络' : '打开网络', onPress: () => signal.set(!signal.get())}
    Alert.alert('网络设置', '移动数据与无线局域网', [{text: '取消', style: 'cancel'}, turn])
  },
}

// Without a signal no request leaves the phone. The app's own scripts stay readable: a phone has them on board.
const {fetch: realFetch} = globalThis
const onBoard = (address: string) => new URL(address, location.href).origin === location.origin

globalThis.fetch = (input, options) => {
  const address = typeof input === 'object' && 'url' in input ? input.url : String(input)
  return signal.get() || onBoard(address)
    ? realFetch(input, options)
    : Promise.reject(new TypeError('Network request failed'))
}

const {open, send} = XMLHttpRequest.prototype
const addresses = new WeakMap<XMLHttpRequest, string>()

XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...values: unknown[]) {
  addresses.set(this, String(values[1]))
  return Reflect.apply(open, this, values)
}

XMLHttpRequest.prototype.send = function (body) {
  if (signal.get() || onBoard(addresses.get(this) ?? '')) return send.call(this, body)
  setTimeout(() => this.dispatchEvent(new ProgressEvent('error')), 20)
}
