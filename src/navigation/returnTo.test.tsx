/*
 * Tries `returnTo` in a real container with the app's own `ScreenStack`: a drawer as the home, a
 * selector directly on the root stack, and one inside a stack of its own. Each drawn page leaves
 * its navigation object in `screens`, through which the tests act as that page would. The result
 * is read from the root state as a short list of names.
 */
import {createDrawerNavigator} from '@react-navigation/drawer'
import {
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {navigationRef, returnTo} from '@tamo/core/navigation'
import {act, render} from '@testing-library/react'
import {beforeEach, expect, test} from 'vitest'
import {ScreenStack} from './ScreenStack'

/** The screen of each name that was drawn last. */
const screens: Record<string, NavigationProp<ParamListBase>> = {}
/**
 * Draws nothing. It stores its navigation object under its route name, so a name has to be drawn
 * before `go` can start from it.
 */
function Page() {
  screens[useRoute().name] = useNavigation()
  return null
}

const Drawer = createDrawerNavigator()
const Home = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Home" component={Page} />
  </Drawer.Navigator>
)
const Stack = createNativeStackNavigator()
/**
 * A stack with a single screen: when `Select` closes, there is nothing left in it to go back to,
 * so the whole entry has to leave the root stack.
 */
const Alone = () => (
  <Stack.Navigator>
    <Stack.Screen name="Select" component={Page} />
  </Stack.Navigator>
)
const groups = [{screens: {Home, Alone, SelectStore: Page, Stock: Page}}]

const go = (from: string, to: string) => act(() => screens[from].navigate(to))

type Route = {name: string; params?: object; state?: {routes: Route[]}}
/**
 * A route with a nested state becomes an object, such as `{Alone: ['Select']}`, so a selector that
 * was left behind would show in the comparison.
 */
const named = ({name, params, state}: Route): unknown =>
  state ? {[name]: state.routes.map(named)} : params ? [name, params] : name
/** What lies over the home, or all: screens with their parameters, or with the screens that they hold. */
const open = (from = 1) => (navigationRef.current?.getRootState() as Route['state'])?.routes.slice(from).map(named)

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <ScreenStack first="Home" groups={groups} />
    </NavigationContainer>,
  )
})

test('a selector closes itself beneath the screen that its pick has opened', () => {
  // The pick opens `Stock` first and `returnTo` comes second, in one `act`, so the selector is no
  // longer on top when it closes.
  go('Home', 'SelectStore')
  act(() => {
    screens.SelectStore.navigate('Stock')
    returnTo(screens.SelectStore)
  })
  expect(open()).toEqual(['Stock'])

  // The same from within the nested stack, which does not know `SelectStore`: the action goes up
  // to the root.
  go('Stock', 'Alone')
  act(() => {
    screens.Select.navigate('SelectStore')
    returnTo(screens.Select)
  })
  expect(open()).toEqual(['Stock', 'SelectStore'])
  // Here nothing was picked: the selector is still on top, and closing it shows the screen
  // beneath.
  go('SelectStore', 'Alone')
  act(() => returnTo(screens.Select))
  expect(open()).toEqual(['Stock', 'SelectStore'])
})
