import {applicationFields} from '@tamo/common/config/remoteRoute/catalogue'
import {systemData} from '@tamo/common/config/remoteRoute/systems'
import {tabBarFields} from '@tamo/common/config/remoteRoute/tabBarFields'
import type {ApplicationEntry} from '@tamo/common/config/remoteRoute/types'

/** A delivered menu names its pictures by file; the app adds the address. */
const file = ({image}: {image?: unknown}) => (image as {uri: string} | undefined)?.uri.split('/src/')[1]

function groups(entries: ApplicationEntry[]) {
  const tiles = entries.filter(entry => !entry.hiddenMenu)
  const titles = [...new Set(tiles.map(({moduleName}) => moduleName))]
  return titles.map(title => ({title, children: tiles.filter(({moduleName}) => moduleName === title)}))
}

const dataEntries = Object.values(applicationFields)
  .flat()
  .filter(({route}) => route.startsWith('RemoteAppBi.'))

/** The built-in menus, in the form in which the bundle store delivers them. */
export const menus = {
  'router.json': Object.fromEntries(
    Object.entries(applicationFields).map(([system, entries]) => [
      system,
      entries.map(entry => ({...entry, image: file(entry)})),
    ]),
  ),
  'hrs/tab.json': groups(applicationFields.HRS).map(({title, children}) => ({
    title,
    children: children.map(({moduleName, name, route, isHasAuth, ...entry}) => ({
      moduleName,
      name,
      // The tab puts its application in front.
      route: route.split('.')[1],
      isHasAuth,
      image: file(entry),
    })),
  })),
  'bi/tab.json': groups(dataEntries).map(({title, children}) => ({
    title,
    children: children.map(({name, route, isHasAuth, ...entry}) => ({
      title: name,
      route,
      isHasAuth,
      icon: file(entry),
    })),
  })),
  'base/tab.json': systemData.map(({name, value, ...system}) => ({name, value, image: file(system)})),
  'base/tabBar.json': tabBarFields,
}
