import {BackHandler, DeviceEventEmitter, Dimensions} from 'react-native'
import {apart} from '../faults/apart'

type Add = (name: string, listener: () => void, ...context: unknown[]) => unknown

/** Pages of all applications listen here, beside the app. One that throws would keep what happens from all the others. */
function callApart<Name extends string>(source: Record<Name, unknown>, name: Name) {
  const add = source[name] as Add
  source[name] = function (this: unknown, event, listener, ...context) {
    return add.call(this, event, typeof listener === 'function' ? apart(listener) : listener, ...context)
  } satisfies Add
}

callApart(DeviceEventEmitter, 'addListener')
callApart(BackHandler, 'addEventListener')
callApart(Dimensions, 'addEventListener')
