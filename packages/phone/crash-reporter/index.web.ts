import {offerKnob} from '../simulator/index.web'
import {faultText} from './faultText'
import type {CrashReporter, CrashScope} from './types'

const way: string[] = []
offerKnob('wayToCrash', () => way)
let scope: CrashScope | undefined
offerKnob('crashScope', () => scope)

export const crashReporter: CrashReporter = {
  followNavigation(container) {
    container.addListener('state', () => void way.push(container.getCurrentRoute()?.name ?? ''))
  },
  noteFault: error => void way.push(faultText(error)),
  setScope(next) {
    scope = next
  },
}
