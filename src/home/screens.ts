/*
 * Offers the home as a signed-in screen whose code is read through a dynamic import.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Home: object | undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedIn: {Home: screen('RightDrawerScreen')},
} satisfies Feature
