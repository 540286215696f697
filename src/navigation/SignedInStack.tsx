import {type ApplicationFields, applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {later, type ScreenGroup} from '@tamo/core/navigation'
import {settings} from '@tamo/core/settings'
import {ScreenStack} from './ScreenStack'
import '../forApplications'
import {getRemoteComponent} from '@tamo/remote/screen'
import {applicationRoutes} from './applicationRoutes'
import {getHeaderScreens} from './getHeaderScreens'
import {screensIn} from './screensIn'

const ApplicationFrame = later(() =>
  import('@tamo/business-base/application-frame').then(module => module.ApplicationFrame),
)

function applicationScreen(route: string) {
  const [container, ...screen] = route.split('.')
  return [route, getRemoteComponent(container, screen.join('.'), ApplicationFrame)] as const
}

const signedInScreens = (menu: ApplicationFields): ScreenGroup[] => [
  screensIn('signedIn'),
  ...getHeaderScreens().map(group => group()),
  {
    screenOptions: {headerShown: false},
    screens: Object.fromEntries(
      [...new Set([...applicationRoutes(menu), ...settings.sampleRoutes])].map(applicationScreen),
    ),
  },
]

let made: {menu: ApplicationFields; groups: ScreenGroup[]} | undefined

/** Made once for each menu: an application that has been loaded stays so when the screens begin anew. */
function groupsFor(menu: ApplicationFields) {
  if (made?.menu !== menu) made = {menu, groups: signedInScreens(menu)}
  return made.groups
}

export function SignedInStack() {
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  return <ScreenStack first="Home" groups={groupsFor(menu)} />
}
