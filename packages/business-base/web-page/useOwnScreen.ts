import {NavigationContext, NavigationRouteContext, StackActions} from '@react-navigation/native'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {use, useState} from 'react'

const rootState = () => (navigationRef.current?.isReady() ? navigationRef.current.getRootState() : undefined)
const topScreen = () => rootState()?.routes.at(-1)?.key

/** The screen that holds the page. A page that is `preloaded` outside any belongs to whichever is in view. */
export function useOwnScreen(preloaded: boolean) {
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)
  const [openedOn] = useState(topScreen)

  function inView() {
    if (!navigation) return preloaded || topScreen() === openedOn
    let outermost = navigation
    while (outermost.getParent()) outermost = outermost.getParent()
    // A remote application's independent navigator knows nothing of the screens that lie over it.
    const independent = outermost.getState().key !== rootState()?.key
    return navigation.isFocused() && (!independent || topScreen() === openedOn)
  }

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
