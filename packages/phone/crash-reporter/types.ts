import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native'

export type CrashReporter = {
  /** Notes the screens that a person opens, so that a report tells the way to the crash. */
  followNavigation(container: NavigationContainerRef<ParamListBase>): void
}
