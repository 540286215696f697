import {useNavigation} from '@react-navigation/native'
import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {openRoute} from '@tamo/core/navigation'
import {startPage} from '@tamo/phone/analytics/startPage'
import {useCallback} from 'react'

export type GoTo = (opening: {route: string; params?: object; apps?: ApplicationEntry[]; system?: string}) => void

/** Opens an application, and counts it when it is one of a system's `apps`. */
export function useGoTo(): GoTo {
  const navigation = useNavigation()
  return useCallback(
    ({route, params, apps, system}) => {
      // The second of two quick taps is neither opened nor counted.
      if (!navigation.isFocused()) return
      const {name = '', moduleName = ''} = apps?.find(entry => entry.route === route) ?? {}
      if (apps) startPage([system, route, moduleName, name].join('-'))
      openRoute(route, {...params, ...(system && {system}), pageName: name, moduleName})
    },
    [navigation],
  )
}
