import {type ApplicationFields, applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import type {ScreenGroup} from '@tamo/core/navigation'
import {ScreenStack} from './ScreenStack'
import {signedInScreens} from './signedInScreens'

let made: {menu: ApplicationFields; groups: ScreenGroup[]} | undefined

/** Made once for each menu: an application that has been loaded stays so when the screens begin anew. */
function groupsFor(menu: ApplicationFields) {
  if (made?.menu !== menu) made = {menu, groups: signedInScreens(menu)}
  return made.groups
}

export function SignedInStack() {
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  return <ScreenStack groups={groupsFor(menu)} />
}
