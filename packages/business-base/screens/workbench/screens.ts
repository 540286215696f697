import {type Feature, screensOf} from '@tamo/core/navigation'
import {notHereYet} from '../not-here-yet/screen'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Search: undefined
    ApplicationManage: undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  staging: {ApplicationManage: notHereYet},
  base: {Search: screen('AppSearchScreen')},
} satisfies Feature
