import {offerKnob} from '../simulator/index.web'
import type {CrashReporter} from './types'

const way: string[] = []
offerKnob('wayToCrash', () => way)

export const crashReporter: CrashReporter = {
  followNavigation(container) {
    container.addListener('state', () => void way.push(container.getCurrentRoute()?.name ?? ''))
  },
}
