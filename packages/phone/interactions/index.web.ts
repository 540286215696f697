/*
 * Runs a task in an idle moment, or from a plain timer where requestIdleCallback is absent; the
 * returned function cancels whichever was used.
 */
import {type AfterInteractions, longestWait} from './types'

export const afterInteractions: AfterInteractions = task => {
  // Safari doesn't tell when it is idle.
  if (!globalThis.requestIdleCallback) {
    const timer = setTimeout(task)
    return () => clearTimeout(timer)
  }
  const waiting = requestIdleCallback(task, {timeout: longestWait})
  return () => cancelIdleCallback(waiting)
}
