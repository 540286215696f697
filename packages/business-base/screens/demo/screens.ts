/*
 * Registers the two demo screens, one under signedIn and one under base, both loaded through the
 * same lazy import.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    TestComponents: undefined
    SmartTableDemoV2: undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedIn: {SmartTableDemoV2: screen('Demo')},
  base: {TestComponents: screen('TestComponents')},
} satisfies Feature
