/*
 * Stands in for the scale's module where the simulated phone is an Android one. A proxy turns each
 * property into an async function that imports the simulated scale and calls the operation there;
 * events arrive through DeviceEventEmitter.
 */
import {DeviceEventEmitter} from 'react-native'
import {whichPhone} from '../device'
import type {OnScaleEvent, ScaleModule} from './types'

// Every operation is asynchronous, so the first one can fetch the stand-in.
const fetching = new Proxy({} as ScaleModule, {
  get:
    (_, name: keyof ScaleModule) =>
    async (...values: unknown[]) =>
      Reflect.apply((await import('./scale.web')).scale[name], undefined, values),
})

export const MtArivaScale: ScaleModule | undefined = whichPhone() === 'android' ? fetching : undefined

export const onScaleEvent: OnScaleEvent = (name, listener) => {
  const subscription = DeviceEventEmitter.addListener(name, listener)
  return () => subscription.remove()
}
