/*
 * Declares two routes without parameters and registers their screens, which come from a dynamic
 * import of `./arrange`.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    customModule: undefined
    componentCenter: undefined
  }
}

const screen = screensOf(() => import('./arrange'))

export default {
  base: {customModule: screen('CustomModuleScreen'), componentCenter: screen('ComponentCenterScreen')},
} satisfies Feature
