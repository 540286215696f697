import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {navigationRef} from './rootNavigation'

type Selector = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState' | 'getParent' | 'isFocused'>

/** Itself, not what it has opened meanwhile. Who is alone in a navigator leaves with the screen around that. */
function close(selector: Selector) {
  const {index, key} = selector.getState()
  const around = selector.getParent()
  if (!index && around) close(around)
  else selector.dispatch({...CommonActions.goBack(), target: key})
}

/** The innermost of that name: a screen may hold a navigator with further ones. */
function find(
  name: string,
  {routes, key, index}: NavigationState | PartialState<NavigationState>,
  at = index ?? 0,
): {source?: string; target?: string} | undefined {
  const route = routes[at]
  const inside = route?.state && find(name, route.state)
  return inside ?? (route?.name === name ? {source: route.key, target: key} : undefined)
}

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export function returnTo(selector: Selector, backRoute?: string, result?: object) {
  const own = selector.getState()
  const root = navigationRef.current?.getRootState()
  // Only the root's tells what its screens hold.
  const state = root?.key === own.key ? root : own
  // Something may lie over the selector, or it was left before its answer came.
  const places = selector.isFocused() ? [state.index - 1] : state.routes.map((_, at) => at).reverse()
  const caller = backRoute && result && places.map(at => find(backRoute, state, at)).find(Boolean)
  // `popTo` finds only what stands in the selector's own stack, or around that.
  const isInside = caller && caller.target !== own.key
  if (isInside) selector.dispatch({...CommonActions.setParams(result), ...caller})
  // Under a name that no stack knows nobody would answer, and the selector would stay.
  const isKnown = !root || root.routeNames.includes(backRoute ?? '') || own.routes.some(({name}) => name === backRoute)
  if (backRoute && backRoute !== 'goBack' && isKnown && !isInside)
    selector.dispatch(StackActions.popTo(backRoute, result, {merge: true}))
  else close(selector)
}
