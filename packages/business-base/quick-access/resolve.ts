import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {isPartOf} from '@tamo/core/common-apps'
import {hasRight} from '@tamo/core/permissions'

const MOST_SHOWN = 17

export const filterAuthorizedApps = (entries: ApplicationEntry[]) =>
  entries.filter(({isHasAuth, appType, hiddenMenu}) => !hiddenMenu && hasRight(isHasAuth, false, appType))

/** The applications that the stored names stand for, each once. A name may be only a part of its route. */
export function processQuickAccessData(names: string[], apps: ApplicationEntry[]) {
  const byRoute = new Map(apps.map(app => [app.route, app]))
  const entries = [...byRoute.values()]
  const found = names.flatMap(name => byRoute.get(name) ?? entries.find(({route}) => isPartOf(route, name)) ?? [])
  return [...new Set(found.slice(0, MOST_SHOWN))].map(app => ({...app, key: app.route}))
}
