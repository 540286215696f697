import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {navigationRef} from './rootNavigation'

type Page = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState' | 'getParent' | 'isFocused'>

/** Where an action finds a screen: its key, and that of its navigator. */
type Address = {source?: string; target?: string}

/** A page's place in its navigator, -1 once it was left. It can't tell its key, but what it changes there shows it. */
function placeOf(page: Page) {
  const {key: target, index, routes} = page.getState()
  if (page.isFocused()) return index
  page.dispatch({...CommonActions.setParams({}), target})
  const at = page.getState().routes.findIndex((route, place) => route !== routes[place])
  // A screen takes other parameters for a new opening.
  if (at >= 0) page.dispatch({type: 'REPLACE_PARAMS', payload: {params: routes[at].params}, target})
  return at
}

/**
 * Closes a page, or several down from it, but nothing that lies over it. Who is alone in a navigator leaves with the
 * screen around that. Gives what is beneath then, or nothing when one asks first, and stays.
 */
export function closePage(page: Page, count = 1): (Address & {name?: string}) | undefined {
  const at = placeOf(page)
  const {key: target, index, routes, type} = page.getState()
  const around = page.getParent()
  if (around && !at && !index) return closePage(around)
  page.dispatch({...(count > 1 ? StackActions.pop(count) : CommonActions.goBack()), target})
  const stays = type === 'stack' && at > 0 && page.getState().routes.some(({key}) => key === routes[at].key)
  const beneath = routes[at - count]
  return stays ? undefined : {source: beneath?.key, target, name: beneath?.name}
}

/** The innermost of that name: a screen may hold a navigator with further ones. */
function find(
  name: string,
  {routes, key, index}: NavigationState | PartialState<NavigationState>,
  at = index ?? 0,
): Address | undefined {
  const route = routes[at]
  const inside = route?.state && find(name, route.state)
  return inside ?? (route?.name === name ? {source: route.key, target: key} : undefined)
}

/** The nearest of that name beneath a page, or beneath a screen around it, and who leaves for it, with how many. */
function findCaller(
  name: string,
  page: Page,
  isAround = false,
): {caller: Address; leaving: Page; count: number} | undefined {
  const own = page.getState()
  const root = navigationRef.current?.getRootState()
  // Only the root's tells what its screens hold.
  const state = root?.key === own.key ? root : own
  const at = placeOf(page)
  for (let place = (at < 0 ? state.routes.length : at) - 1; place >= 0; place--) {
    // Names such as "List" are those of many applications: deeper down, another one's would get the result.
    const isNear = !isAround && (at < 0 || place === at - 1)
    const {key: source, name: its} = state.routes[place]
    const caller = isNear ? find(name, state, place) : its === name ? {source, target: own.key} : undefined
    if (caller) return {caller, leaving: page, count: at - place}
  }
  const around = page.getParent()
  const further = around && findCaller(name, around, true)
  // The screen around would take along what lies over the page.
  return further && at < own.index ? {...further, leaving: page, count: 1} : further
}

/** Under a name that no stack knows nobody would answer, and the selector would stay; so it would under its own. */
function couldOpen(name: string, selector: Page) {
  const own = selector.getState()
  const {routeNames} = navigationRef.current?.getRootState() ?? own
  return routeNames.includes(name) && own.routes.every(route => route.name !== name)
}

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export function returnTo(selector: Page, backRoute?: string, result?: object) {
  const found = backRoute && findCaller(backRoute, selector)
  if (found) {
    const {caller, leaving, count} = found
    // A selector that asks first, and leaves later, still brings its result.
    if (leaving.isFocused() && caller.target === leaving.getState().key)
      leaving.dispatch({...StackActions.popTo(backRoute, result, {merge: true}), ...caller})
    else if (closePage(leaving, count) && result) selector.dispatch({...CommonActions.setParams(result), ...caller})
  } else if (backRoute && selector.isFocused() && couldOpen(backRoute, selector))
    selector.dispatch(StackActions.popTo(backRoute, result, {merge: true}))
  else closePage(selector)
}
