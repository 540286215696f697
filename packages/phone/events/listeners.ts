import {BackHandler, DeviceEventEmitter, Dimensions} from 'react-native'
import {apart} from '../faults/apart'

type Add = (name: string, listener: () => void, ...context: unknown[]) => unknown

/** Filled by the navigation: gives another value whenever a page has opened or closed. */
export const pages = {now: (): unknown => undefined}

/** A listener for "back" may have left its page before it threw. The same press isn't to close another one. */
function hasLeft() {
  const before = pages.now()
  return () => pages.now() !== before
}

/** Pages of all applications listen here, beside the app. One that throws would keep what happens from all the others. */
function callApart<Name extends string>(source: Record<Name, unknown>, name: Name, begin?: typeof hasLeft) {
  const add = source[name] as Add
  source[name] = function (this: unknown, event, listener, ...context) {
    return add.call(this, event, typeof listener === 'function' ? apart(listener, begin) : listener, ...context)
  } satisfies Add
}

callApart(DeviceEventEmitter, 'addListener')
callApart(BackHandler, 'addEventListener', hasLeft)
callApart(Dimensions, 'addEventListener')
