/*
 * Shows the system named by selectSystem in the workbench store, which this component itself sets
 * at mount from the person's rights. The entries the person has a right to become the cells, and
 * the groups are derived from them; without a group a message takes the place of the cards.
 */
import {applicationFields, tabBarFields} from '@tamo/common/config/remoteRoute'
import {authModel} from '@tamo/core/session'
import {useWorkbenchStore} from '@tamo/core/stores'
import {useLayoutEffect} from 'react'
import {ActivityEntry} from './ActivityEntry'
import {SystemCards} from './Card'
import {NoApplications} from './NoApplications'
import {groupsWith, isAuthorized, managedSystem} from './systems'
import {useGoTo} from './useGoTo'

/** The applications of one system, from the built-in menu and with those that the workbench hides. */
export function SystemAppGrid() {
  const system = useWorkbenchStore(state => state.selectSystem)
  const goTo = useGoTo()
  // A layout effect, so that the store is set and drawn again before the screen shows a system
  // left selected from earlier. The person is read once; a later change of rights doesn't choose
  // anew.
  useLayoutEffect(
    () => useWorkbenchStore.getState().setSelectSystem(managedSystem(authModel.state.userInfos) ?? ''),
    [],
  )

  const apps = applicationFields[system] ?? []
  const cells = apps.filter(isAuthorized)
  // The groups come from the very cells that are drawn, so no card here has a title without
  // entries.
  const showList = groupsWith(cells, tabBarFields[system])
  return (
    <>
      <ActivityEntry goTo={(route, params) => goTo({route, params})} />
      {showList.length ? (
        <SystemCards key={system} {...{system, showList, apps, cells, goTo}} />
      ) : (
        <NoApplications tips="暂无应用" />
      )}
    </>
  )
}
