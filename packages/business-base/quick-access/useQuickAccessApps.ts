import {useLoad} from '@tamo/core/requests'
import {getAccessApps} from '@tamo/core/requests/endpoints'
import {TAMOStorage} from '@tamo/core/storage'
import {useWorkbenchStore} from '@tamo/core/stores'
import {useEffect} from 'react'

/** The names that the person keeps at hand: those that the phone has, until the service answers. */
export function useQuickAccessApps() {
  const names = useWorkbenchStore(state => state.quickAccessApps)
  const load = useLoad(getAccessApps)
  const {data} = load

  useEffect(() => {
    if (data === undefined) return
    const given = Array.isArray(data) ? data.filter(name => typeof name === 'string') : []
    useWorkbenchStore.getState().setQuickAccessApps(given)
    TAMOStorage.setItem('quickAccessApps', given)
  }, [data])

  return {names, load}
}
