import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {navigationRef} from './rootNavigation'

type Navigation = Pick<
  NavigationProp<ParamListBase>,
  'dispatch' | 'getState' | 'getParent' | 'isFocused' | 'addListener'
>

/** A screen, by what it gets, or what React Navigation's hooks give its parts: by their types, it may have no state. */
export type Page = {
  navigation: Omit<Navigation, 'getState'> & {getState(): NavigationState | undefined}
  route: {key: string; name: string}
}

type State = NavigationState | PartialState<NavigationState>

/** Where an action finds a screen: its key, and that of its navigator. */
type Address = {source?: string; target?: string}

/** Where a screen lies in its navigator, -1 once it was left, and where the screen around that lies. */
type Place = {navigation: Navigation; state: State; at: number; around?: Place}

/** `key` is that of the screen's route, or of the navigator in it. */
function placeOf(given: Page['navigation'], key: string): Place {
  const navigation = given as Navigation
  const own = navigation.getState()
  const parent = navigation.getParent()
  const around = parent && placeOf(parent, own.key)
  // Only the root's state tells what screens hold. That of an application's own container can't be had.
  const known = around ? around.state.routes[around.at]?.state : navigationRef.current?.getRootState()
  const state = known?.key === own.key ? known : own
  const at = state.routes.findIndex(route => route.key === key || route.state?.key === key)
  return {navigation, state, around, at: navigation.isFocused() ? own.index : at}
}

/** Who is alone in a navigator leaves with the screen around that. */
const leaverOf = (place: Place): Place =>
  place.around && !place.at && !place.state.index ? leaverOf(place.around) : place

/**
 * Closes a page, or several down from `place`, but nothing that lies over it. `then` hears what is beneath; when the
 * page asks first, not before it has left.
 */
export function closePage(
  {navigation: page, route}: Page,
  then: (beneath: Address & {name?: string}) => void = () => {},
  place = placeOf(page, route.key),
  count = 1,
) {
  const {navigation, state, at} = leaverOf(place)
  const {key: target, routes, type} = state
  const {key: source, name} = routes[at - count] ?? {}
  const stays = () => type === 'stack' && at > 0 && navigation.getState().routes.some(({key}) => key === routes[at].key)

  navigation.dispatch({...(count > 1 ? StackActions.pop(count) : CommonActions.goBack()), target})
  if (!stays()) return then({source, target, name})
  const stop = navigation.addListener('state', () => {
    if (stays()) return
    stop()
    then({source, target, name})
  })
  // Once it was refused, another way out asks anew.
  page.addListener('beforeRemove', stop)
}

/** A screen at that place if it has the name, or the innermost one in it: it may hold a navigator with further ones. */
function find(name: string, {key: target, routes, index = 0}: State, at = index, isDeep = true): Address | undefined {
  const {key: source, name: its, state} = routes[at] ?? {}
  const inside = isDeep && state ? find(name, state) : undefined
  return inside ?? (its === name ? {source, target} : undefined)
}

type Found = {caller?: Address; leaving: Place; count: number}

/**
 * The nearest of that name beneath a page, or around it, or beneath that; and who leaves for it, with how many. `opened`
 * is the innermost that its application has opened itself.
 */
function findCaller(
  name: string,
  place: Place,
  isAround = false,
  opened = place.at ? place : undefined,
): Found | undefined {
  const {state, at, around} = place
  for (let beneath = (at < 0 ? state.routes.length : at) - 1; beneath >= 0; beneath--) {
    // Names such as "List" are those of many applications: deeper down, another one's would get the result.
    const caller = find(name, state, beneath, !isAround && (at < 0 || beneath === at - 1))
    if (caller) return {caller, leaving: place, count: at - beneath}
  }
  if (!around) return
  // An application may be open twice: its pages return to their own copy, but its first, as a selector, to the other.
  const host = opened && find(name, around.state, around.at, false)
  if (host) return {caller: host, leaving: opened, count: 1}
  const further = findCaller(name, around, true, opened)
  // The screen around would take along what lies over the page.
  return further && at < (state.index ?? 0) ? {...further, leaving: place, count: 1} : further
}

/** Only the app's own stack opens what isn't open yet. Elsewhere nobody would answer, and the selector would stay. */
function couldOpen(name: string, {state, around}: Place): boolean {
  if (around) return couldOpen(name, around)
  const root = navigationRef.current?.getRootState()
  return Boolean(root?.routeNames.includes(name)) && root?.key === state.key
}

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export function returnTo(page: Page, backRoute = 'goBack', result?: object) {
  const {navigation, route} = page
  const place = placeOf(navigation, route.key)
  const {caller, leaving, count} = findCaller(backRoute, place) ?? {leaving: place, count: 1}
  const tell = () => caller && result && navigation.dispatch({...CommonActions.setParams(result), ...caller})
  if (!caller && backRoute !== route.name && navigation.isFocused() && couldOpen(backRoute, place))
    navigation.dispatch(StackActions.popTo(backRoute, result, {merge: true}))
  else closePage(page, tell, leaving, count)
}
