/*
 * Registers the board for signed-in users only and imports its module on demand.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Board: {isNavBar?: unknown} | undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedIn: {Board: screen('BoardScreen')},
} satisfies Feature
