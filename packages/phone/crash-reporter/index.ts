import {NativeModules} from 'react-native'
import {faultText} from './faultText'
import type {CrashReporter} from './types'

const {CrashReporterModule} = NativeModules

let last = ''

export const crashReporter: CrashReporter = {
  followNavigation(container) {
    if (!CrashReporterModule) return
    container.addListener('state', () => CrashReporterModule.leaveBreadcrumb(container.getCurrentRoute()?.name ?? ''))
  },
  noteFault(error) {
    const text = faultText(error)
    // One that comes back with every frame would push the way there out of the report.
    if (text !== last) CrashReporterModule?.leaveBreadcrumb(text)
    last = text
  },
  setScope: scope => CrashReporterModule?.setScope?.(scope),
}
