import {useNavigation} from '@react-navigation/native'
import {showToast} from '@tamo/theme/floating'
import {useCallback} from 'react'
import {navigationRef, rootNavigation} from './rootNavigation'

/** Opens a route that comes as data. Where nobody has registered it, the person is told. */
export function openRoute(route: string, params?: object) {
  if (navigationRef.current?.getRootState()?.routeNames.includes(route)) rootNavigation.navigate(route, params)
  else showToast('暂未开发')
}

/** `openRoute` while the screen is in view: a second tap, or a lookup that ends after leaving, opens nothing. */
export function useOpenRoute() {
  const navigation = useNavigation()
  return useCallback(
    (route: string, params?: object) => {
      if (navigation.isFocused()) openRoute(route, params)
    },
    [navigation],
  )
}
