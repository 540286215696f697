import {apart} from '../faults/apart'
import {offerKnob} from '../simulator/index.web'
import type {AppStateName, AppStateSource} from './types'

export type {AppStateName} from './types'

// A browser tab in the back is no phone in a pocket: only the knob sends the app to the background.
let state: AppStateName = 'active'
const listeners = new Set<(state: AppStateName) => void>()

offerKnob('setAppState', (next: AppStateName) => {
  state = next
  for (const listener of listeners) apart(listener)(next)
})

export const appState: AppStateSource = {
  current: () => state,
  listen(listener) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
