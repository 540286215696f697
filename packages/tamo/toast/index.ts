/*
 * Passes a message and its options on to `showToast`; an empty message shows nothing, and no error
 * tells of it.
 */
import {showToast} from '@tamo/theme/floating'

const positions = {TOP: 'top', CENTER: 'center', BOTTOM: 'bottom'} as const

type Options = {
  position?: (typeof positions)[keyof typeof positions]
  /** Milliseconds. */
  duration?: number
}

export const TamoToast = {
  positions,
  show(message: string, options?: Options) {
    if (message) showToast(message, options)
  },
}
