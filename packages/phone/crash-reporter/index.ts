import {NativeModules} from 'react-native'
import {on} from '../events'
import {faultText} from './faultText'
import type {CrashReporter} from './types'

const {CrashReporterModule} = NativeModules

export const crashReporter: CrashReporter = {
  followNavigation(container) {
    if (!CrashReporterModule) return
    container.addListener('state', () => CrashReporterModule.leaveBreadcrumb(container.getCurrentRoute()?.name ?? ''))
  },
  setScope: scope => CrashReporterModule?.setScope?.(scope),
}

let last = ''

on('fault', error => {
  const text = faultText(error)
  // One that comes back with every frame would push the way there out of the report.
  if (text !== last) CrashReporterModule?.leaveBreadcrumb(text)
  last = text
})
