/*
 * Registers the account list in the `base` group; its module comes through a dynamic import.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    AccountListView: object | undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  base: {AccountListView: screen('AccountListView')},
} satisfies Feature
