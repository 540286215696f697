/*
 * Offers the login navigator to signed-out people as the Login route, which takes no params.
 */
import type {Feature} from '@tamo/core/navigation'
import {AuthNavigator} from './AuthNavigator'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Login: undefined
  }
}

export default {
  signedOut: {Login: AuthNavigator},
} satisfies Feature
