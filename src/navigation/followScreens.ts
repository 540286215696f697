import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {getSystemStore} from '@tamo/core/stores'
import {AnalyticsUtil} from '@tamo/phone/analytics'
import {startPage} from '@tamo/phone/analytics/startPage'
import {statusBar} from '@tamo/phone/status-bar'
import {statusBarOver} from './statusBarRule'

/** The tab that the home shows. */
export const homeTab = {key: ''}

let waiting: ReturnType<typeof setTimeout> | undefined

function isDrawerOpen() {
  const top = navigationRef.current?.getRootState()?.routes.at(-1)
  return Boolean(top?.state?.history?.some(entry => (entry as {type?: string}).type === 'drawer'))
}

/** Sets the status bar for the screen that is on top now. */
export function styleStatusBar() {
  const route = navigationRef.current?.getCurrentRoute()
  if (!route) return
  clearTimeout(waiting)
  // White under every theme.
  if (isDrawerOpen()) return statusBar.setStyle('dark-content')
  const {style, delay} = statusBarOver(route.name, getSystemStore().getState().themeName, homeTab.key)
  if (delay) waiting = setTimeout(() => statusBar.setStyle(style), delay)
  else statusBar.setStyle(style)
}

type Page = {name: string; params?: {system?: string; pageName?: string}}

/** Counts a screen that was opened over the home. */
export function countPage({name, params}: Page) {
  const page = [params?.system ?? authModel.state.system ?? '', name, params?.pageName ?? ''].join('-')
  startPage(page)
  AnalyticsUtil.onPageEnd?.(page)
}
