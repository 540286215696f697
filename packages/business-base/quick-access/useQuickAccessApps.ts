import {applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {inOrder, loadApps, reorderApps, restoreApps} from '@tamo/core/common-apps'
import {useLoad} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {useWorkbenchStore} from '@tamo/core/stores'
import {useEffect, useMemo, useState} from 'react'
import {filterAuthorizedApps, processQuickAccessData} from './resolve'

/** The applications that the person keeps at hand: those that the phone has, until the service answers. */
export function useQuickAccessApps() {
  const names = useWorkbenchStore(state => state.quickAccessApps)
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  const authorities = authModel.use(state => state.userInfos.authorities)
  const load = useLoad(loadApps)
  useEffect(() => void restoreApps(), [])

  // A new order shows at once, and gives way to the store's when its save has ended, well or not.
  const [unsaved, setUnsaved] = useState<{routes: string[]; seen: string[]}>()
  async function reorder(routes: string[]) {
    setUnsaved({routes, seen: names})
    await reorderApps(routes)
    setUnsaved(now => (now?.routes === routes ? undefined : now))
  }

  const allowed = useMemo(() => filterAuthorizedApps(Object.values(menu).flat()), [menu, authorities])
  const apps = useMemo(
    () => processQuickAccessData(unsaved ? inOrder(unsaved.routes, unsaved.seen)(names) : names, allowed),
    [unsaved, names, allowed],
  )
  return {apps, menu, load, reorder}
}
