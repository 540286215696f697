import {offerKnob} from '../simulator/index.web'
import {copied} from './copied.web'
import type {Clipboard} from './types'

offerKnob('clipboard', copied.get)

export const clipboard: Clipboard = {
  copy(text) {
    copied.set(text)
    // The computer's own as well, where the browser allows it.
    navigator.clipboard?.writeText(text).catch(() => {})
  },
}
