/*
 * Registers the `baseWebView` route, which takes an object as parameters, with its imported page.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    baseWebView: object
  }
}

const screen = screensOf(() => import('.'))

export default {
  base: {baseWebView: screen('BaseWebView')},
} satisfies Feature
