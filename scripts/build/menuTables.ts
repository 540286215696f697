import {applicationFields} from '@tamo/common/config/remoteRoute/catalogue'
import {biTab} from '@tamo/common/config/remoteRoute/menus/biTab'
import {hrsTab} from '@tamo/common/config/remoteRoute/menus/hrsTab'
import {systemData} from '@tamo/common/config/remoteRoute/systems'
import {tabBarFields} from '@tamo/common/config/remoteRoute/tabBarFields'

/** A delivered menu names its pictures by file; the app adds the address. */
const file = ({image}: {image?: unknown}) => (image as {uri: string} | undefined)?.uri.split('/src/')[1]

/** The built-in menus, in the form in which the bundle store delivers them. */
export const menus = {
  'router.json': Object.fromEntries(
    Object.entries(applicationFields).map(([system, entries]) => [
      system,
      entries.map(entry => ({...entry, image: file(entry)})),
    ]),
  ),
  'hrs/tab.json': hrsTab.map(({title, children}) => ({
    title,
    children: children.map(entry => ({...entry, image: file(entry)})),
  })),
  'bi/tab.json': biTab.map(({title, children}) => ({
    title,
    children: children.map(({icon, appType: _, ...entry}) => ({...entry, icon: file({image: icon})})),
  })),
  'base/tab.json': systemData.map(({name, value, ...system}) => ({name, value, image: file(system)})),
  'base/tabBar.json': tabBarFields,
}
