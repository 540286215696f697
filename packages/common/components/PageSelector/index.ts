import {screensOf} from '@tamo/core/navigation'

/** The screen of the route "pageSelector"; its script comes when it is first opened. */
export const PageSelector = screensOf(() => import('./Screen'))('Screen')
