import {CommonActions, type NavigationProp, type ParamListBase, StackActions} from '@react-navigation/native'
import {navigationRef} from './rootNavigation'

type Selector = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState' | 'getParent'>

/** Itself, not what it has opened meanwhile. Who is alone in a navigator leaves with the screen around that. */
function close(selector: Selector) {
  const {index, key} = selector.getState()
  const around = selector.getParent()
  if (!index && around) close(around)
  else selector.dispatch({...CommonActions.goBack(), target: key})
}

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export function returnTo(selector: Selector, backRoute?: string, result?: object) {
  // Under a name that the stack doesn't know nobody would answer, and the selector would stay.
  const isOne = backRoute && navigationRef.current?.getRootState()?.routeNames.includes(backRoute) !== false
  if (isOne && backRoute !== 'goBack') selector.dispatch(StackActions.popTo(backRoute, result, {merge: true}))
  else close(selector)
}
