import type {StatusBarStyle} from '@tamo/phone/status-bar'
import {statusBarRoutes} from './statusBarRoutes'

/** Screens, and tabs of the home, whose top is white or nearly so under every theme. */
const pale = new Set([
  'login',
  'Agreement',
  'ForgetPassWord',
  'ResetPassword',
  'Message',
  'Search',
  'componentCenter',
  'board',
  'messages',
])

/** How the status bar looks over a screen, and how long after the way there. `tab` is the one that the home shows. */
export function statusBarOver(route: string, themeName: string, tab: string): {style: StatusBarStyle; delay: number} {
  const listed = statusBarRoutes.has(route)
  // Headers are pale under the default theme, and white over applications under all.
  const light = listed && themeName !== 'default' && !pale.has(route === 'Home' ? tab : route)
  return {style: light ? 'light-content' : 'dark-content', delay: listed ? 0 : 900}
}
