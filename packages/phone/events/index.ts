import {DeviceEventEmitter} from 'react-native'
import type {DeviceEvents} from './types'

type Payload<Name extends keyof DeviceEvents> = undefined extends DeviceEvents[Name]
  ? [payload?: DeviceEvents[Name]]
  : [payload: DeviceEvents[Name]]

/**
 * Device events are how the parts of the app, its native modules and the remote applications call to each other
 * without knowing each other. Names and payloads are relied on outside this repository.
 */
export function emit<Name extends keyof DeviceEvents>(name: Name, ...payload: Payload<Name>) {
  DeviceEventEmitter.emit(name, ...payload)
}

/** Returns the operation that ends the subscription. */
export function on<Name extends keyof DeviceEvents>(
  name: Name,
  listener: (payload: DeviceEvents[Name]) => void,
): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener)
  return () => subscription.remove()
}
