/*
 * Offers the scale's module and events on Android only; elsewhere the module is undefined and
 * subscribing does nothing, though the returned function can still be called.
 */
import {NativeEventEmitter, NativeModules} from 'react-native'
import {whichPhone} from '../device'
import type {OnScaleEvent, ScaleModule} from './types'

const native = whichPhone() === 'android' ? NativeModules.MtArivaScale : undefined

export const MtArivaScale: ScaleModule | undefined = native

export const onScaleEvent: OnScaleEvent = (name, listener) => {
  const subscription = native && new NativeEventEmitter(native).addListener(name, listener)
  return () => subscription?.remove()
}
