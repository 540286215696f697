/*
 * Registers the offline page both for signed-out people and among the base screens, under one
 * route name.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    NoNetWork: undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedOut: {NoNetWork: screen('NoNetWork')},
  base: {NoNetWork: screen('NoNetWork')},
} satisfies Feature
