/*
 * Simulates the phone's connection with one record, and on loading replaces fetch and
 * XMLHttpRequest so that requests to other origins obey it. Switching it off fails the running
 * requests and refuses new ones; requests to the page's own origin pass through.
 */
import {apart} from '../faults/apart'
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
    return signal.listen(apart(listener))
  },
  openSettings() {
    const turn = {text: signal.get() ? '关闭网络' : '打开网络', onPress: () => signal.set(!signal.get())}
    Alert.alert('网络设置', '移动数据与无线局域网', [{text: '取消', style: 'cancel'}, turn])
  },
}

// Without a signal no request leaves the phone. The app's own scripts stay readable: a phone has them on board.
const {fetch: realFetch} = globalThis
/**
 * Relative addresses resolve against the page, so "/a.js" counts as on board.
 */
const onBoard = (address: string) => new URL(address, location.href).origin === location.origin

const noSignal = () => new TypeError('Network request failed')

/** Ends with the signal, and takes along the requests that are running. */
let connection = new AbortController()
signal.listen(on => {
  if (on) return
  connection.abort(noSignal())
  // An aborted signal stays aborted, so without a new controller later requests would fail even
  // with the network back.
  connection = new AbortController()
})

globalThis.fetch = (input, options) => {
  // A Request has a url; a string or a URL object has none, and String gives its address.
  const request = typeof input === 'object' && 'url' in input ? input : undefined
  if (onBoard(request?.url ?? String(input))) return realFetch(input, options)
  if (!signal.get()) return Promise.reject(noSignal())
  const own = options?.signal ?? request?.signal
  // Joining the signals keeps the caller's own cancellation working beside the switch.
  return realFetch(input, {...options, signal: own ? AbortSignal.any([own, connection.signal]) : connection.signal})
}

const {open, send} = XMLHttpRequest.prototype
const addresses = new WeakMap<XMLHttpRequest, string>()

XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...values: unknown[]) {
  // send isn't told the address, so it is kept from here; the weak map doesn't hold finished
  // requests in memory.
  addresses.set(this, String(values[1]))
  return Reflect.apply(open, this, values)
}

XMLHttpRequest.prototype.send = function (body) {
  if (onBoard(addresses.get(this) ?? '')) return send.call(this, body)
  const fail = () => this.dispatchEvent(new ProgressEvent('error'))
  // The delay lets send return before the error event, as with a real request.
  if (!signal.get()) return void setTimeout(fail, 20)
  const stop = signal.listen(on => {
    if (on || this.readyState === XMLHttpRequest.DONE) return
    // The error first: an abort alone passes for a time-out.
    fail()
    this.abort()
  })
  // loadend follows success, error and abort alike, so no listener outlasts its request.
  this.addEventListener('loadend', stop)
  send.call(this, body)
}
