import {CommonActions, StackActions} from '@react-navigation/native'
import {useRefreshStore, useRouteStackStore} from '@tamo/core/stores'
import {useProRoute} from './useProRoute'

type RouteParams = Record<string, unknown>

type Navigator = {getState(): {routes: {name: string}[]} | undefined; getParent(): Navigator | undefined}

const isOpen = (navigator: Navigator | undefined, route: string): boolean =>
  Boolean(
    navigator &&
      (navigator.getState()?.routes.some(({name}) => name === route) || isOpen(navigator.getParent(), route)),
  )

/** Opens screens one from another and, on the way back, opens the one before afresh with what the last one found. */
export function useMutiPageAction() {
  const {navigation} = useProRoute()
  // The back arrow and the back button close screens without a word to this hook.
  const stillOpen = () => useRouteStackStore.getState().routeStack.filter(route => isOpen(navigation, route))
  return {
    navigate(route = '', params: RouteParams = {}) {
      const routeStack = stillOpen()
      const {routeParamsMap, setRouteStack, setRouteMap} = useRouteStackStore.getState()
      setRouteStack(routeStack.at(-1) === route ? routeStack : [...routeStack, route])
      setRouteMap({...routeParamsMap, [route]: params})
      navigation.dispatch(CommonActions.navigate(route, params))
    },
    back(params: RouteParams = {}) {
      const routeStack = stillOpen()
      const {routeParamsMap, setRouteStack, setRouteMap} = useRouteStackStore.getState()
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
