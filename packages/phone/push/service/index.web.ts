/*
 * Simulates the phone's push modules in the browser. Opened notifications wait in `waiting`, one
 * text for each source. `listen` registers a receiver and, after a short pause, has `deliver` hand
 * waiting texts to the receivers of their source; the `openNotice` knob stores a text and delivers
 * it at once. The start notice and the iOS center read the record directly, without `deliver`.
 */
import {whichPhone} from '../../device/index.web'
import {emit} from '../../events'
import {network} from '../../network/index.web'
import {offerKnob} from '../../simulator/index.web'
import {keepNotice, type Source, starting, waiting} from './records.web'
import type {NotificationCenter, PushService, ThirdPush} from './types'

const android = whichPhone() === 'android'

const moment = () => new Promise(resolve => setTimeout(resolve, 30))

/**
 * Empties the slot as it reads it, so that a text is handed over once.
 */
function take(source: Source) {
  const text = waiting.get()[source]
  keepNotice(source, undefined)
  return text
}

/** Like the real modules, it serves all that ever listened. */
let receivers: [Source, (text: string) => void][] = []

function deliver() {
  // Goes by the sources that have receivers; a text for any other source stays until somebody
  // listens for it.
  for (const source of new Set(receivers.map(([source]) => source))) {
    const text = take(source)
    if (text === undefined) continue
    // Fixed before the calls: a callback that listens again from within waits for the next
    // notification.
    const served = receivers.filter(([from]) => from === source)
    // React Native lets a module call a callback only once; the other sources are events.
    if (source === 'vendorCallback') receivers = receivers.filter(receiver => !served.includes(receiver))
    for (const [, receive] of served) receive(text)
  }
}

function listen(source: Source, receive: (text: string) => void) {
  receivers.push([source, receive])
  moment().then(deliver)
}

const onAndroid = (extra: string) => ({title: 'Orvane', summary: '您有一条新消息', extra})

/** iOS always hands over a record. */
function onIos(text: string) {
  try {
    return JSON.parse(text)
  } catch {
    return {body: text}
  }
}

offerKnob('openNotice', (source: Source, text: string) => {
  keepNotice(source, text)
  deliver()
})
// For the next start of the app.
offerKnob('keepNotice', keepNotice)
offerKnob('setPushStart', starting.set)

export const pushService: PushService = {
  async start(appKey, appSecret) {
    // At least one pause passes, then "held" is asked about anew every 30 ms; the keys are checked
    // only after that.
    do await moment()
    while (starting.get() === 'held')
    if (!/^\d{9}$/.test(appKey) || !/^[\da-f]{32}$/i.test(appSecret)) throw new Error('the push keys are not valid')
    if (starting.get() === 'fails' || !(await network.isConnected()))
      throw new Error('the push service is out of reach')
  },
  showInForeground: moment,
  startVendorChannels: async () => ({code: '10000'}),
  createChannel: moment,
  onOpened: callback => listen('service', text => callback(android ? onAndroid(text) : onIos(text))),
}

const vendorChannels: ThirdPush = {
  onSysNoticeOpened(callback) {
    listen('vendorCallback', text => callback(JSON.stringify(onAndroid(text))))
    // The callback is registered anew after each notification, the event only once, or one
    // notification would be emitted several times.
    if (receivers.some(([source]) => source === 'vendorEvent')) return
    listen('vendorEvent', text => emit('onSysNoticeOpened', onAndroid(text)))
  },
  async getInitialNotice() {
    await moment()
    return take('initial') ?? ''
  },
}

const center: NotificationCenter = {
  async pushRemoteNotificationEvent(name, callback) {
    // Cleaning comes before the read, so it answers `{code: 1}`; a mere get leaves the text in
    // place.
    if (name === 'cleanLastRemoteNotification') take('last')
    const data = waiting.get().last
    await moment()
    callback(null, data === undefined ? {code: 1} : {code: 0, data})
  },
}

export const ThirdPushModule = android ? vendorChannels : undefined

export const RemoteNotificationCenter = android ? undefined : center
