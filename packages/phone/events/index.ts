import {DeviceEventEmitter} from 'react-native'

/**
 * Device events are how the parts of the app, its native modules and the remote applications call to each other
 * without knowing each other. Names and payloads are relied on outside this repository.
 */
export function emit(name: string, ...payload: unknown[]) {
  DeviceEventEmitter.emit(name, ...payload)
}

/** Returns the operation that ends the subscription. */
export function on<T = void>(name: string, listener: (payload: T) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener)
  return () => subscription.remove()
}
