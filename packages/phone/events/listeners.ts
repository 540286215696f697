import {BackHandler, DeviceEventEmitter, Dimensions} from 'react-native'
import {apart} from '../faults/apart'

type Add = (name: string, listener: () => void, ...context: unknown[]) => unknown

/** Filled by the navigation. */
export const pages = {
  inFront: (): unknown => undefined,
  /** Whether an open page, but for the first, lies under another one. */
  isCovered: (_page: unknown) => false,
  /** Closes the page in front, unless that is the first. */
  closeFront: () => false,
}

/** Pages of all applications listen here, beside the app. One that throws would keep what happens from all the others. */
function callApart<Name extends string>(source: Record<Name, unknown>, name: Name, place?: () => unknown) {
  const add = source[name] as Add
  source[name] = function (this: unknown, event, listener, ...context) {
    return add.call(this, event, typeof listener === 'function' ? apart(listener, place) : listener, ...context)
  } satisfies Add
}

// One may have left its page before it throws, or without an answer. The same press isn't to close another.
callApart(BackHandler, 'addEventListener', () => pages.inFront())
callApart(Dimensions, 'addEventListener')
// Last: the two above listen there themselves, and call others.
callApart(DeviceEventEmitter, 'addListener')

/** For what may lie over all pages. */
export const hearBack = BackHandler.addEventListener

type BackListener = Parameters<typeof hearBack>[1]

const addedOn = new WeakMap<BackListener, unknown>()
const whileSeen = new WeakMap<BackListener, BackListener>()

// A page that is covered keeps its listeners, and in an application with navigation of its own they don't hear of it.
BackHandler.addEventListener = (event, listener) => {
  if (typeof listener !== 'function') return hearBack(event, listener)
  addedOn.set(listener, pages.inFront())
  const own: BackListener =
    whileSeen.get(listener) ?? (press => !pages.isCovered(addedOn.get(listener)) && listener(press))
  whileSeen.set(listener, own)
  return hearBack(event, own)
}

/** For who means the app, whatever page is in front. */
export const endApp = BackHandler.exitApp

// An application that was an app before means itself.
BackHandler.exitApp = () => pages.closeFront() || endApp()
