/*
 * Wraps React Native's callback-style size lookup in a promise, keeping its reject function at
 * hand so that cancel can settle it from outside.
 */
import {Image} from 'react-native'

export function getImageSize(address: string) {
  let stop: ((reason?: unknown) => void) | undefined
  return {
    start: () =>
      new Promise<{width: number; height: number}>((resolve, reject) => {
        stop = reject
        Image.getSize(address, (width, height) => resolve({width, height}), reject)
      }),
    /** Fails a measurement that is still under way. */
    cancel: (reason?: unknown) => stop?.(reason),
  }
}
