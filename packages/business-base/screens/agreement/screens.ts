/*
 * Registers one lazily imported screen in both groups, so the route `Agreement` exists whatever
 * the session's state.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Agreement: {type: 'user' | 'privacy'} | undefined
  }
}

const Agreement = screensOf(() => import('.'))('PrivacyDetail')

export default {
  signedOut: {Agreement},
  signedIn: {Agreement},
} satisfies Feature
