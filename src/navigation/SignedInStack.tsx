/*
 * Puts together the screens of the signed-in stack: the fixed ones, those with headers, and one
 * for each application route in the delivered menu. A menu passes from the store through
 * `groupsFor`, which builds groups only for a new menu object, to `screensOf`, which decides route
 * by route whether a component is kept or made. Both remember their last result at module level,
 * outside React.
 */
import {type ApplicationFields, applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {later, navigationRef, type ScreenGroup} from '@tamo/core/navigation'
import {settings} from '@tamo/core/settings'
import {ScreenStack} from './ScreenStack'
import '../forApplications'
import {getRemoteComponent} from '@tamo/remote/screen'
import type {ComponentType} from 'react'
import {applicationRoutes} from './applicationRoutes'
import {getHeaderScreens} from './getHeaderScreens'
import {screensIn} from './screensIn'

const ApplicationFrame = later(() =>
  import('@tamo/business-base/application-frame').then(module => module.ApplicationFrame),
)

/**
 * Only the first dot separates: `A.B.C` gives the container `A` and the screen `B.C`.
 */
function applicationScreen(route: string): ComponentType {
  const [container, ...screen] = route.split('.')
  return getRemoteComponent(container, screen.join('.'), ApplicationFrame)
}

/**
 * The components of the last menu, by route. React mounts a page anew when its component is
 * another one, so identity counts here.
 */
let applicationScreens: Record<string, ComponentType> = {}

/** An open page keeps its component, also where a new menu leaves it out: another one would lose what was typed. */
function screensOf(menu: ApplicationFields) {
  // Has to be read before `applicationScreens` is replaced. The filter drops routes such as `Home`
  // that come from other groups.
  const open = (navigationRef.current?.getRootState()?.routes ?? [])
    .map(({name}) => name)
    .filter(name => name in applicationScreens)
  // The set holds a route once, even if it is both open and in the menu. With `Order` open and a
  // menu of `Other` alone, both are registered: `Order` with its old component, `Other` with a new
  // one.
  const routes = new Set([...applicationRoutes(menu), ...settings.sampleRoutes, ...open])
  applicationScreens = Object.fromEntries(
    [...routes].map(route => [route, open.includes(route) ? applicationScreens[route] : applicationScreen(route)]),
  )
  return applicationScreens
}

const signedInScreens = (menu: ApplicationFields): ScreenGroup[] => [
  screensIn('signedIn'),
  ...getHeaderScreens().map(group => group()),
  {screenOptions: {headerShown: false}, screens: screensOf(menu)},
]

let made: {menu: ApplicationFields; groups: ScreenGroup[]} | undefined

/** Made once for each menu: hundreds of screens hang on them. */
function groupsFor(menu: ApplicationFields) {
  // Compared by identity: a menu changed in place would go unnoticed, while an equal copy builds
  // everything again.
  if (made?.menu !== menu) made = {menu, groups: signedInScreens(menu)}
  return made.groups
}

/**
 * Until a menu is delivered, `applicationFields` serves. As a module constant it stays the same
 * object, so redraws reuse its groups.
 */
export function SignedInStack() {
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  return <ScreenStack first="Home" groups={groupsFor(menu)} />
}
