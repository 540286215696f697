import type {StatusBarStyle} from '@tamo/phone/status-bar'
import {statusBarRoutes} from './statusBarRoutes'

/** How the status bar looks over a screen, and how long after the way there. */
export function statusBarOver(route: string, themeName: string): {style: StatusBarStyle; delay: number} {
  const listed = statusBarRoutes.has(route)
  // Headers are pale under the default theme, white over applications under all, and so is the sky of the login page.
  const light = listed && themeName !== 'default' && route !== 'login'
  return {style: light ? 'light-content' : 'dark-content', delay: listed ? 0 : 900}
}
