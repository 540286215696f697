import {NativeModules} from 'react-native'
import type {CrashReporter} from './types'

const {CrashReporterModule} = NativeModules

export const crashReporter: CrashReporter = {
  followNavigation(container) {
    if (!CrashReporterModule) return
    container.addListener('state', () => CrashReporterModule.leaveBreadcrumb(container.getCurrentRoute()?.name ?? ''))
  },
  setScope: scope => CrashReporterModule?.setScope?.(scope),
}
