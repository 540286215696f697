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

/** Each is made once: another one would close the open page, with what was typed there. */
const applicationScreens = new Map<string, ComponentType>()

function applicationScreen(route: string) {
  const [container, ...screen] = route.split('.')
  const made = applicationScreens.get(route) ?? getRemoteComponent(container, screen.join('.'), ApplicationFrame)
  applicationScreens.set(route, made)
  return [route, made] as const
}

/** These stay, though a new menu leaves them out. */
const openApplications = () =>
  (navigationRef.current?.getRootState()?.routes ?? [])
    .map(({name}) => name)
    .filter(name => applicationScreens.has(name))

const signedInScreens = (menu: ApplicationFields): ScreenGroup[] => [
  screensIn('signedIn'),
  ...getHeaderScreens().map(group => group()),
  {
    screenOptions: {headerShown: false},
    screens: Object.fromEntries(
      [...new Set([...applicationRoutes(menu), ...settings.sampleRoutes, ...openApplications()])].map(
        applicationScreen,
      ),
    ),
  },
]

let made: {menu: ApplicationFields; groups: ScreenGroup[]} | undefined

/** Made once for each menu: hundreds of screens hang on them. */
function groupsFor(menu: ApplicationFields) {
  if (made?.menu !== menu) made = {menu, groups: signedInScreens(menu)}
  return made.groups
}

export function SignedInStack() {
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  return <ScreenStack first="Home" groups={groupsFor(menu)} />
}
