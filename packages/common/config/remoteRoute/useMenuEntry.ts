import {textIn} from '@tamo/core/utilities'
import {applicationsArr} from './catalogue'
import {hrsTab} from './menus/hrsTab'
import type {HrsTabEntry} from './types'
import {useRemoteRouteStore} from './useRemoteRouteStore'

type Route = {name: string; params?: object}
type Given = {pageName?: unknown; routeKey?: unknown; params?: object}

/** Most tiles of the HRS tab share one route; what they hand over tells them apart. */
function leadsTo(tile: HrsTabEntry, {name, params}: Route) {
  if (tile.route) return name === `RemoteAppHrs.${tile.route}`
  const {routeKey, params: given}: Given = params ?? {}
  return routeKey !== undefined && routeKey === tile.routeKey && same(tile.params, given)
}
const same = (one: object = {}, other: object = {}) => JSON.stringify(one) === JSON.stringify(other)

/** What an application's page is called in the menus, and its picture there, however it was opened. */
export function useMenuEntry(route: Route) {
  const remoteRoute = useRemoteRouteStore(state => state.remoteRoute)
  const tab = useRemoteRouteStore(state => state.hrsTabRoute) ?? hrsTab
  const entries = remoteRoute ? Object.values(remoteRoute).flat() : applicationsArr
  const entry =
    tab.flatMap(({children}) => children).find(tile => leadsTo(tile, route)) ??
    entries.find(each => each.route === route.name)
  // Some entries are called like their screen.
  const known = entry && !route.name.endsWith(`.${entry.name}`) ? entry.name : ''
  // Only some tiles hand their name over.
  return {name: textIn((route.params as Given | undefined)?.pageName) || known, image: entry?.image}
}
