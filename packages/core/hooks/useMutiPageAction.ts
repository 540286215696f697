import {CommonActions, StackActions} from '@react-navigation/native'
import {useRefreshStore, useRouteStackStore} from '@tamo/core/stores'
import {useProRoute} from './useProRoute'

type RouteParams = Record<string, unknown>

/** Opens screens one from another and, on the way back, opens the one before afresh with what the last one found. */
export function useMutiPageAction() {
  const {navigation} = useProRoute()
  return {
    navigate(route = '', params: RouteParams = {}) {
      const {routeStack, routeParamsMap, setRouteStack, setRouteMap} = useRouteStackStore.getState()
      setRouteStack([...routeStack, route])
      setRouteMap({...routeParamsMap, [route]: params})
      navigation.dispatch(CommonActions.navigate(route, params))
    },
    back(params: RouteParams = {}) {
      const {routeStack, routeParamsMap, setRouteStack, setRouteMap} = useRouteStackStore.getState()
      navigation.goBack()
      setRouteStack(routeStack.slice(0, -1))
      const previous = routeStack.at(-2)
      if (!previous) {
        useRefreshStore.getState().setRefresh()
        return
      }
      const merged = {...routeParamsMap[previous], ...params}
      setRouteMap({...routeParamsMap, [previous]: merged})
      navigation.dispatch(StackActions.replace(previous, merged))
    },
    reset: () => useRouteStackStore.getState().resetStore(),
  }
}
