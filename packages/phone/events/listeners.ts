import {BackHandler, DeviceEventEmitter, Dimensions} from 'react-native'
import {apart} from '../faults/apart'

type Add = (name: string, listener: () => void, ...context: unknown[]) => unknown

/** Filled by the navigation: tells which page is in front, and closes it unless that is the first. */
export const pages = {inFront: (): unknown => undefined, closeFront: () => false}

/** Pages of all applications listen here, beside the app. One that throws would keep what happens from all the others. */
function callApart<Name extends string>(source: Record<Name, unknown>, name: Name, place?: () => unknown) {
  const add = source[name] as Add
  source[name] = function (this: unknown, event, listener, ...context) {
    return add.call(this, event, typeof listener === 'function' ? apart(listener, place) : listener, ...context)
  } satisfies Add
}

// One may have left its page before it throws. The same press isn't to close another.
callApart(BackHandler, 'addEventListener', () => pages.inFront())
callApart(Dimensions, 'addEventListener')
// Last: the two above listen there themselves, and call others.
callApart(DeviceEventEmitter, 'addListener')

/** For who means the app, whatever page is in front. */
export const endApp = BackHandler.exitApp

// An application that was an app before means itself.
BackHandler.exitApp = () => pages.closeFront() || endApp()
