/*
 * Turns stored names into applications that can be drawn: the menu is flattened, filtered by
 * rights, and then searched for each name. The raw names are returned as well, since the resolved
 * list may be shorter.
 */
import {applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {loadApps, restoreApps} from '@tamo/core/common-apps'
import {useRights} from '@tamo/core/permissions'
import {useLoad} from '@tamo/core/requests'
import {useWorkbenchStore} from '@tamo/core/stores'
import {useEffect, useMemo} from 'react'
import {filterAuthorizedApps, processQuickAccessData} from './resolve'

/** The applications that the person keeps at hand: those that the phone has, until the service answers. */
export function useQuickAccessApps() {
  const names = useWorkbenchStore(state => state.quickAccessApps)
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  // Not read below, but listed as a dependency: the filter asks for rights by itself, and its memo
  // would otherwise keep an outdated list.
  const rights = useRights()
  const load = useLoad(loadApps)
  useEffect(() => void restoreApps(), [])

  const allowed = useMemo(() => filterAuthorizedApps(Object.values(menu).flat()), [menu, rights])
  const apps = useMemo(() => processQuickAccessData(names, allowed), [names, allowed])
  return {apps, names, menu, load}
}
