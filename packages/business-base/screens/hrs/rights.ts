import type {HrsTabEntry, RemoteTabGroup} from '@tamo/common/config/remoteRoute'
import {hrsTab} from '@tamo/common/config/remoteRoute/menus/hrsTab'

/** What the entries of a menu ask for. */
export const setHrsList = (groups: RemoteTabGroup<HrsTabEntry>[]) =>
  groups.flatMap(({children}) => children.map(({isHasAuth}) => isHasAuth))

export const hrsAuthList = setHrsList(hrsTab)
