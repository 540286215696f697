/*
 * Opens screens in nested navigators and checks which of them, with which parameters, are left
 * after `returnTo`. Each `Page` puts its navigation and route into `screens` when it is drawn, and
 * `go`, `push` and `pick` act through these records, so a screen must have been drawn before a
 * test can act from it. `open` then reads the outcome from the root state.
 */
import {createDrawerNavigator} from '@react-navigation/drawer'
import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render} from '@testing-library/react'
import {beforeEach, expect, test} from 'vitest'
import {navigationRef, returnTo} from '.'

/** The screen of each name that was drawn last. */
const screens: Record<string, {navigation: NavigationProp<ParamListBase>; route: RouteProp<ParamListBase>}> = {}
/**
 * A later screen of the same name overwrites the record, so "Form" means the one drawn last.
 * Leaving doesn't delete it, which lets the tests answer from a page that is gone.
 */
function Page() {
  const route = useRoute()
  screens[route.name] = {navigation: useNavigation(), route}
  return null
}

let leave = () => {}
/**
 * Holds back its own removal. `leave` sends the held action again, as a person would who confirms.
 */
function Unsaved() {
  const navigation = useNavigation()
  usePreventRemove(true, ({data}) => {
    leave = () => navigation.dispatch(data.action)
  })
  return <Page />
}

const Drawer = createDrawerNavigator()
const Home = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Home" component={Page} />
  </Drawer.Navigator>
)
const Stack = createNativeStackNavigator()
/**
 * All applications share three screen names, so that a name alone doesn't tell whose screen is
 * meant. The initial `id: 7` shows whether a result was merged or took the place of the
 * parameters.
 */
const application = (first: string) => () => (
  <Stack.Navigator initialRouteName={first}>
    {['List', 'Form', 'Select'].map(name => (
      <Stack.Screen key={name} name={name} component={Page} initialParams={{id: 7}} />
    ))}
  </Stack.Navigator>
)
const [Lower, Upper, Alone] = ['Form', 'List', 'Select'].map(application)
/**
 * Puts two navigators between "Select" and the stack that holds "Deep".
 */
const Deep = () => (
  <Stack.Navigator>
    <Stack.Screen name="Inside" component={Alone} />
  </Stack.Navigator>
)
/**
 * With a container of its own, its inner screens don't appear in the state of `navigationRef`.
 */
const Apart = () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={Page} />
        <Stack.Screen name="Deep" component={Deep} />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
)
/**
 * The keys become the routes of the root stack in this order; "Home" must stay first, as the stack
 * starts there.
 */
const opened = {Home, Lower, Upper, Alone, Deep, Apart, SelectStore: Page, Stock: Page, Unsaved}

/**
 * The nearest navigator that knows `to` opens it: from "Form", "Select" opens within the
 * application, but "SelectStore" on the root stack.
 */
const go = (from: string, to: string) => act(() => screens[from].navigation.navigate(to))
const pick = (from: string, backRoute: string, result: object) => act(() => returnTo(screens[from], backRoute, result))

type Route = {name: string; params?: object; state?: {routes: Route[]}}
/**
 * A route that holds screens is shown without its own parameters, as `{Upper: [['List', {id:
 * 7}]]}`; tests that need those read them separately.
 */
const named = ({name, params, state}: Route): unknown =>
  state ? {[name]: state.routes.map(named)} : params ? [name, params] : name
/** What lies over the home, or all: screens with their parameters, or with the screens that they hold. */
const open = (from = 1) => (navigationRef.current?.getRootState() as Route['state'])?.routes.slice(from).map(named)

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {Object.entries(opened).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
})

test('a selector closes itself beneath the screen that its pick has opened', () => {
  go('Home', 'SelectStore')
  // "Stock" opens first, so "SelectStore" is no longer on top when it closes.
  act(() => {
    screens.SelectStore.navigation.navigate('Stock')
    returnTo(screens.SelectStore)
  })
  expect(open()).toEqual(['Stock'])

  go('Stock', 'Alone')
  // Here the selector is alone in its navigator, so "Alone" has to leave as a whole from beneath
  // "SelectStore".
  act(() => {
    screens.Select.navigation.navigate('SelectStore')
    returnTo(screens.Select)
  })
  expect(open()).toEqual(['Stock', 'SelectStore'])
  go('SelectStore', 'Alone')
  act(() => returnTo(screens.Select))
  expect(open()).toEqual(['Stock', 'SelectStore'])
})

test('the screen that asked gets the pick, each time, whatever others have its name', () => {
  for (const storeId of [1, 2]) {
    go('Home', 'SelectStore')
    pick('SelectStore', 'Home', {storeId})
    expect(open(0)).toEqual([{Home: [['Home', {storeId}]]}])
  }
  go('Home', 'Lower')
  go('Form', 'Upper')
  go('List', 'Form')
  // `entries` makes 0, 1 and 2 the picks. The first two selectors lie on the root stack, the last
  // one in "Upper" beside the "Form" that asked.
  for (const [storeId, selector] of ['SelectStore', 'SelectStore', 'Select'].entries()) {
    go('Form', selector)
    pick(selector, 'Form', {storeId})
    const upper = [
      ['List', {id: 7}],
      ['Form', {id: 7, storeId}],
    ]
    expect(open()).toEqual([{Lower: [['Form', {id: 7}]]}, {Upper: upper}])
  }
})

test('a selector leaves the application that asked open, though another one beneath has a screen of the name', () => {
  go('Home', 'Lower')
  go('Form', 'Upper')
  go('List', 'SelectStore')
  // "Upper" shows "List" and has no "Form" open. The one in "Lower" lies deeper, so it must not
  // get the pick.
  pick('SelectStore', 'Form', {storeId: 1})
  expect(open()).toEqual([{Lower: [['Form', {id: 7}]]}, {Upper: [['List', {id: 7}]]}])
})

test('an answer after its selector was left goes to the upper of two screens with that name, and closes none', () => {
  go('Home', 'Stock')
  act(() => screens.Stock.navigation.dispatch(StackActions.push('Stock')))
  go('Stock', 'SelectStore')
  act(() => screens.SelectStore.navigation.goBack())
  pick('SelectStore', 'Stock', {storeId: 1})
  expect(open()).toEqual(['Stock', ['Stock', {storeId: 1}]])
  // Once the page has left, the search looks into each screen from the top down, and so reaches
  // the "Home" inside the drawer.
  pick('SelectStore', 'Home', {storeId: 2})
  expect(open(0)).toEqual([{Home: [['Home', {storeId: 2}]]}, 'Stock', ['Stock', {storeId: 1}]])
})

test('a selector with a navigator of its own closes, though a screen of the name could open there', () => {
  go('Home', 'Lower')
  go('Form', 'Alone')
  // "Alone" knows a "Form" too, and opening that would keep the selector on screen. It closes
  // instead, and the "Form" in "Lower" keeps just its `id`.
  pick('Select', 'Form', {storeId: 1})
  expect(open()).toEqual([{Lower: [['Form', {id: 7}]]}])
})

const [first, second] = [{id: 1}, {id: 2}]
const push = (from: string, to: string, params: object) =>
  act(() => screens[from].navigation.dispatch(StackActions.push(to, params)))

test('a page returns from over one of its own name, and beneath another', () => {
  go('Home', 'Stock')
  push('Stock', 'Stock', first)
  push('Stock', 'Stock', second)
  pick('Stock', 'Stock', {storeId: 1})
  expect(open()).toEqual(['Stock', ['Stock', {id: 1, storeId: 1}]])

  go('Stock', 'SelectStore')
  push('SelectStore', 'Stock', second)
  // The selector lies between two "Stock" pages: the one beneath gets `storeId: 2`, the one above
  // stays as it was.
  pick('SelectStore', 'Stock', {storeId: 2})
  expect(open()).toEqual(['Stock', ['Stock', {id: 1, storeId: 2}], ['Stock', second]])
})

test('a navigator of its own, too, only leaves from beneath a page, and once', () => {
  go('Home', 'Stock')
  go('Stock', 'Alone')
  // The same page answers twice. The first call closes "Alone"; the second finds it gone and may
  // only change the parameters of "Stock".
  const selector = screens.Select
  go('Select', 'SelectStore')
  for (const storeId of [1, 2]) {
    act(() => returnTo(selector, 'Stock', {storeId}))
    expect(open()).toEqual([['Stock', {storeId}], 'SelectStore'])
  }
  go('Stock', 'Upper')
  go('List', 'Form')
  act(() => screens.Form.navigation.goBack())
  act(() => returnTo(screens.Form))
  pick('Form', 'Stock', {storeId: 3})
  expect(open()).toEqual([['Stock', {storeId: 3}], 'SelectStore', {Upper: [['List', {id: 7}]]}])
})

test('a page that was left puts none in the place of the home', () => {
  go('Home', 'SelectStore')
  act(() => screens.SelectStore.navigation.goBack())
  // "Stock" isn't open, and only a page in focus may open the screen it names.
  pick('SelectStore', 'Stock', {storeId: 1})
  expect(open(0)).toEqual([{Home: ['Home']}])
})

test('a page that asks before it is left hands its pick over only when it may leave for it', () => {
  go('Home', 'Lower')
  go('Form', 'Unsaved')
  pick('Unsaved', 'Form', {storeId: 1})
  expect(open()).toEqual([{Lower: [['Form', {id: 7}]]}, 'Unsaved'])
  // A new attempt to leave drops the waiting pick, so `storeId: 1` is never handed over although
  // the page then goes.
  act(() => screens.Unsaved.navigation.goBack())
  act(() => leave())
  expect(open()).toEqual([{Lower: [['Form', {id: 7}]]}])

  go('Form', 'Unsaved')
  pick('Unsaved', 'Form', {storeId: 2})
  // This confirms the very attempt that `returnTo` made, so the pick arrives once the page has
  // left.
  act(() => leave())
  expect(open()).toEqual([{Lower: [['Form', {id: 7, storeId: 2}]]}])
})

test.each([
  ['Stock', 'Stock', 'the app'],
  ['Start', 'Start', 'an application with a container of its own'],
  ['Start', 'Stock', 'such an application, for a screen of the app'],
])('from %s, a selector two stacks deep closes for %s in %s', (from, backRoute) => {
  // "Start" exists only within "Apart", which must be opened first; "Deep" then opens in that
  // container.
  go('Home', from === 'Start' ? 'Apart' : from)
  go(from, 'Deep')
  pick('Select', backRoute, {storeId: 1})
  // `open` couldn't show the screens of the separate container, so the focus of the page is
  // checked.
  expect(screens[from].navigation.isFocused()).toBe(true)
})

test('an application keeps its parameters when one of its screens names it', () => {
  go('Home', 'Stock')
  push('Stock', 'Lower', first)
  const params = () => (navigationRef.current?.getRootState() as Route['state'])?.routes.at(-1)?.params
  // No "Lower" lies beneath, so `popTo` finds the one around "Form", and `merge` keeps `id: 1`.
  pick('Form', 'Lower', {storeId: 1})
  expect(params()).toEqual({id: 1, storeId: 1})
  act(() => returnTo(screens.Form, 'Lower'))
  expect(params()).toEqual({id: 1, storeId: 1})
})

test('of an application that is open twice, the copy gets the pick whose page has asked', () => {
  const params = () => (navigationRef.current?.getRootState() as Route['state'])?.routes.slice(1).map(it => it.params)
  go('Home', 'Lower')
  push('Form', 'Lower', first)
  const forms = [{Lower: [['Form', {id: 7}]]}, {Lower: [['Form', {id: 7}]]}]
  for (const storeId of [1, 2]) {
    go('Form', 'Select')
    pick('Select', 'Lower', {storeId})
    // Both copies look alike here; only `params` tells that the upper one got the pick.
    expect(open()).toEqual(forms)
    expect(params()).toEqual([undefined, {id: 1, storeId}])
  }
  // Alone in its copy, it is itself the selector.
  pick('Form', 'Lower', {storeId: 3})
  expect(params()).toEqual([{storeId: 3}])

  go('Form', 'Deep')
  push('Select', 'Deep', first)
  go('Select', 'Form')
  // "Form" lies over "Select" in the upper "Deep", two navigators down. It closes alone, and the
  // copy with `id: 1` gets the pick.
  pick('Form', 'Deep', {storeId: 4})
  expect(params()).toEqual([{storeId: 3}, undefined, {id: 1, storeId: 4}])
})
