/*
 * Carries simulated native messages over the app's events; the knob also reports whether
 * DeviceEventEmitter has a listener for them.
 */
import {DeviceEventEmitter} from 'react-native'
import {emit, on} from '../events'
import {offerKnob} from '../simulator/index.web'
import type {OnNativeMessage} from './types'

/** Without fields it only tells whether a page listens. */
offerKnob('raiseNativeEvent', (fields?: object) => {
  if (fields) emit('NATIVETORNONNOFIFICATION', fields)
  return DeviceEventEmitter.listenerCount('NATIVETORNONNOFIFICATION') > 0
})

export const onNativeMessage: OnNativeMessage = listener => on('NATIVETORNONNOFIFICATION', listener)
