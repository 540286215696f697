import {CommonActions, StackActions} from '@react-navigation/native'
import {closePage} from '@tamo/core/navigation'
import {useRefreshStore, useRouteStackStore} from '@tamo/core/stores'
import type {GivenRecord} from '@tamo/theme/entries'
import {useProRoute} from './useProRoute'

type Navigator = {getState(): {routes: {name: string}[]} | undefined; getParent(): Navigator | undefined}

const isOpen = (navigator: Navigator | undefined, route: string): boolean =>
  Boolean(
    navigator &&
      (navigator.getState()?.routes.some(({name}) => name === route) || isOpen(navigator.getParent(), route)),
  )

/** Opens screens one from another and, on the way back, opens the one before afresh with what the last one found. */
export function useMutiPageAction() {
  const {navigation, route: own} = useProRoute()
  // The back arrow and the back button close screens without a word to this hook.
  const stillOpen = (routes = useRouteStackStore.getState().routeStack) =>
    routes.filter(route => isOpen(navigation, route))
  return {
    navigate(route = '', params: GivenRecord = {}) {
      const routeStack = stillOpen()
      const {routeParamsMap, setRouteStack, setRouteMap} = useRouteStackStore.getState()
      setRouteStack(routeStack.at(-1) === route ? routeStack : [...routeStack, route])
      setRouteMap({...routeParamsMap, [route]: params})
      navigation.dispatch(CommonActions.navigate(route, params))
    },
    back(params: GivenRecord = {}) {
      const routeStack = stillOpen()
      let isOnTop = navigation.isFocused()
      closePage({navigation, route: own}, beneath => {
        const {routeParamsMap, setRouteStack, setRouteMap} = useRouteStackStore.getState()
        const earlier = stillOpen(routeStack.slice(0, routeStack.lastIndexOf(own.name)))
        if (beneath.source) setRouteStack(earlier)
        const previous = earlier.at(-1)
        // Beneath another screen, or once this one was left, no other may be replaced.
        if (!previous || !(isOnTop || previous === beneath.name)) {
          useRefreshStore.getState().setRefresh()
          return
        }
        const merged = {...routeParamsMap[previous], ...params}
        setRouteMap({...routeParamsMap, [previous]: merged})
        navigation.dispatch({...StackActions.replace(previous, merged), ...(isOnTop ? undefined : beneath)})
      })
      // A page that asks first may leave from beneath another.
      isOnTop = false
    },
    reset: () => useRouteStackStore.getState().resetStore(),
  }
}
