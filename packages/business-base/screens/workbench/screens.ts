/*
 * Ties two route names, neither with parameters, to screens that come through a dynamic import of
 * this folder.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Search: undefined
    ApplicationManage: undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  staging: {ApplicationManage: screen('ApplicationManage')},
  base: {Search: screen('AppSearchScreen')},
} satisfies Feature
