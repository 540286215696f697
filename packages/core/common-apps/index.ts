import {addAccessApps} from '@tamo/core/requests/endpoints'
import {useWorkbenchStore} from '@tamo/core/stores'

const held = () => useWorkbenchStore.getState().quickAccessApps

/** Changes the list, and saves it. */
export async function changeApps(change: (names: string[]) => string[]) {
  const names = change(held())
  await addAccessApps({names})
  useWorkbenchStore.getState().setQuickAccessApps(names)
}

export const addApps = (route: string) => changeApps(names => [...names, route])

export const deleteApps = (route: string) => changeApps(names => names.filter(name => name !== route))

/** The workbench's first read. */
export async function getApps() {}
