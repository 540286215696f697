import {offerKnob} from '../simulator/index.web'
import type {CrashReporter, CrashScope} from './types'

const way: string[] = []
offerKnob('wayToCrash', () => way)
let scope: CrashScope | undefined
offerKnob('crashScope', () => scope)

export const crashReporter: CrashReporter = {
  followNavigation(container) {
    container.addListener('state', () => void way.push(container.getCurrentRoute()?.name ?? ''))
  },
  setScope(next) {
    scope = next
  },
}
