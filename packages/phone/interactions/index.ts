import {type AfterInteractions, longestWait} from './types'

// React Native's own InteractionManager waits for nothing any more, and names this as its successor.
export const afterInteractions: AfterInteractions = task => {
  const waiting = requestIdleCallback(task, {timeout: longestWait})
  return () => cancelIdleCallback(waiting)
}
