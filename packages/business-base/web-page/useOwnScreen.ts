import {NavigationContext, NavigationRouteContext, StackActions} from '@react-navigation/native'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {useIsInView} from '@tamo/theme/floating'
import {use} from 'react'

/** The screen that holds the page. A page that is preloaded outside any belongs to whichever is in view. */
export function useOwnScreen() {
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)
  const inView = useIsInView()

  /** Tells whether there was something to close. */
  function close() {
    if (inView()) {
      const back = navigation?.canGoBack() ? navigation : navigationRef.current?.canGoBack() && rootNavigation
      if (back) back.goBack()
      return Boolean(back)
    }
    // Going back would close the screen over it, or the one below a screen that has just been closed.
    const stack = navigation?.getState()
    if (!stack || stack.routes.findIndex(({key}) => key === route?.key) < 1) return false
    navigation?.dispatch({...StackActions.pop(), source: route?.key, target: stack.key})
    return true
  }

  return {inView, close}
}
