import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {useHasAuth} from '@tamo/core/permissions'

const MOST_SHOWN = 17

/** Old lists hold display names in the place of routes. */
export const containsChinese = (text: string) => /[\u4e00-\u9fa5]/.test(text)

export const filterAuthorizedApps = (entries: ApplicationEntry[]) =>
  entries.filter(({isHasAuth, appType, hiddenMenu}) => !hiddenMenu && useHasAuth(isHasAuth, false, appType))

/** The applications that the stored names stand for, each once. A name may be only a part of its route. */
export function processQuickAccessData(names: string[], apps: ApplicationEntry[]) {
  const byRoute = new Map(apps.map(app => [app.route, app]))
  const entries = [...byRoute.values()]
  const found = names
    .filter(name => name && !containsChinese(name))
    .flatMap(name => entries.find(({route}) => route.includes(name)) ?? [])
  return [...new Set(found.slice(0, MOST_SHOWN))].map(app => ({...app, key: app.route}))
}
