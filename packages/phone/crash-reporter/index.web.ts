/*
 * Keeps the opened screens and faults in one list, in order, and the last scope given, for the
 * simulator's knobs to read instead of sending them anywhere.
 */
import {on} from '../events'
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
  setScope(next) {
    scope = next
  },
}

on('fault', error => void way.push(faultText(error)))
