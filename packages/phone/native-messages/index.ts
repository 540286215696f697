/*
 * Subscribes to the native side's messages: through the bridge module on an iPhone that has it,
 * otherwise through the app's own events.
 */
import {NativeEventEmitter, NativeModules} from 'react-native'
import {whichPhone} from '../device'
import {on} from '../events'
import type {OnNativeMessage} from './types'

export const onNativeMessage: OnNativeMessage = listener => {
  const source = whichPhone() === 'ios' && NativeModules.NativeMessageBridge
  if (!source) return on('NATIVETORNONNOFIFICATION', listener)
  const subscription = new NativeEventEmitter(source).addListener('NATIVETORNONNOFIFICATION', listener)
  return () => subscription.remove()
}
