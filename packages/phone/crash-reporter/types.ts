import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native'

export type CrashScope = Record<'tags' | 'extra' | 'user', Record<string, string>>

export type CrashReporterModule = {
  /** A screen that was opened, or a fault that the app has outlived. */
  leaveBreadcrumb(text: string): void
  setScope?(scope: CrashScope): void
}

export type CrashReporter = {
  /** Notes the screens that a person opens, so that a report tells the way to the crash. */
  followNavigation(container: NavigationContainerRef<ParamListBase>): void
  /** What every later report says about the phone and the person. */
  setScope(scope: CrashScope): void
}
