/*
 * Checks how screens are opened and closed through `useMutiPageAction` and `rootNavigation`, on a
 * real navigation container. Each drawn screen puts its actions into a shared record under its
 * route's name; a test calls them from there and then reads the root stack's routes. The stores
 * are not reset between tests, so a refresh count is compared with one read earlier. Steps that
 * change the navigation run inside `act`, so that the screens are drawn before the next step looks
 * up its actions.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigation,
  useNavigationBuilder,
  usePreventRemove,
} from '@react-navigation/native'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {useRefreshStore} from '@tamo/core/stores'
import {act, render} from '@testing-library/react'
import type {ReactNode} from 'react'
import {expect, test, vi} from 'vitest'
import {useMutiPageAction} from '.'

// A stack without the looks of one.
const Stack = createNavigatorFactory(function Navigator({children}: {children: ReactNode}) {
  // Draws all routes of the stack, not just the top one, so screens beneath another stay mounted
  // and keep their actions usable.
  const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, {children})
  return <NavigationContent>{state.routes.map(({key}) => descriptors[key].render())}</NavigationContent>
})()
/**
 * Two screens of one name share an entry; the one drawn last holds it. An entry also outlives its
 * screen, which lets a test go back from one that has been left.
 */
let actions: Record<string, ReturnType<typeof useMutiPageAction>> = {}

function Screen({route}: {route: {name: string}}) {
  actions[route.name] = useMutiPageAction()
  return null
}
const ask = vi.fn<() => Promise<boolean>>()
function Asking(props: {route: {name: string}}) {
  const navigation = useNavigation()
  // Holds every removal and hands over its action; sending that same action again after a yes lets
  // it through.
  usePreventRemove(true, async ({data}) => {
    if (await ask()) navigation.dispatch(data.action)
  })
  return <Screen {...props} />
}
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen name="Inner" component={Screen} />
  </Stack.Navigator>
)

/**
 * Root stack only: a nested screen shows as `Nested`, not as `Inner`.
 */
const routes = () => navigationRef.current?.getRootState()?.routes.map(({name, params}) => [name, params])

function open() {
  actions = {}
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['Home', 'A', 'B'].map(name => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
        <Stack.Screen name="Nested" component={Inner} />
        <Stack.Screen name="Asking" component={Asking} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
}

test('a way back opens the screen before afresh, with what the last one found', () => {
  open()
  act(() => actions.Home.navigate('A', {y: 2}))
  act(() => actions.A.navigate('B'))
  // The list of opened screens is A, B. Cutting it at B leaves A, which is replaced with its own
  // `y` and the `x` handed back.
  act(() => actions.B.back({x: 1}))
  expect(routes()).toEqual([
    ['Home', undefined],
    ['A', {y: 2, x: 1}],
  ])
  const {refresh} = useRefreshStore.getState()
  // Home was never opened through the hook, so nothing comes before A in the list: no screen is
  // replaced and the refresh count rises instead.
  act(() => actions.A.back())
  expect(routes()).toEqual([['Home', undefined]])
  expect(useRefreshStore.getState().refresh).toBe(refresh + 1)

  act(() => actions.Home.navigate('B'))
  act(() => actions.B.back())
  expect(routes()).toEqual([['Home', undefined]])
})

// After the arrow, A is no longer in the navigation state and drops out of the list. After the
// double tap, A is already last in the list and is not added again.
test.each([
  ['was left by its arrow', () => rootNavigation.goBack(), 'B'],
  ['was opened by a double tap', () => {}, 'A'],
])('a screen that %s is not opened again on a way back', (_, meanwhile, next) => {
  open()
  act(() => actions.Home.navigate('A'))
  act(meanwhile)
  act(() => actions.Home.navigate(next))
  act(() => actions[next].back())
  expect(routes()).toEqual([['Home', undefined]])
})

test('a way back closes none but its own screen', () => {
  open()
  act(() => actions.Home.navigate('A', {y: 2}))
  act(() => actions.A.navigate('B'))
  act(() => rootNavigation.navigate('Nested'))
  // The first round closes B from beneath `Nested` and renews A there; the second calls the
  // actions of the B that is gone and must change nothing.
  for (const _ of ['beneath another', 'once it was left']) {
    act(() => actions.B.back({x: 1}))
    expect(routes()).toEqual([
      ['Home', undefined],
      ['A', {y: 2, x: 1}],
      ['Nested', undefined],
    ])
  }
})

test('a way back through two screens of one name opens each that lay beneath', () => {
  open()
  // Each string splits into its two letters, with H for Home, which makes the stack Home, A, B, A.
  for (const [from, to] of ['HA', 'AB', 'BA']) act(() => actions[from === 'H' ? 'Home' : from].navigate(to))
  for (const [from, ...left] of [
    ['A', 'Home', 'A', 'B'],
    ['B', 'Home', 'A'],
    ['A', 'Home'],
  ]) {
    // The list is cut at the last entry of the name: A, B, A becomes A, B, so B is opened next. A
    // cut at the first A would leave nothing to open.
    act(() => actions[from].back())
    expect(routes()?.map(([name]) => name)).toEqual(left)
  }
})

test('a way back from a screen that others have opened keeps what lies beneath', () => {
  open()
  act(() => actions.Home.navigate('A', {y: 2}))
  act(() => actions.A.navigate('B'))
  act(() => rootNavigation.goBack())
  const before = navigationRef.current?.getRootState()?.routes[1].key
  act(() => rootNavigation.navigate('Nested'))
  act(() => actions.Inner.back({x: 1}))
  // A replaced screen gets a new key, so an equal key shows that A was left alone.
  expect(navigationRef.current?.getRootState()?.routes[1].key).toBe(before)
})

test('a way back from a screen that asks first waits for the answer, and is forgotten when it stays', async () => {
  open()
  const {refresh} = useRefreshStore.getState()
  // Queues one answer, then leaves inside an async `act`, so the answer has been dealt with before
  // the next check.
  const answered = (isLeaving: boolean, leave: () => void) => {
    ask.mockResolvedValueOnce(isLeaving)
    return act(async () => leave())
  }
  act(() => rootNavigation.navigate('Asking'))
  for (const isLeaving of [false, true]) {
    // Holds in the second round too: a refused way back must not count as a refresh.
    expect(useRefreshStore.getState().refresh).toBe(refresh)
    await answered(isLeaving, () => actions.Asking.back())
  }
  expect(useRefreshStore.getState().refresh).toBe(refresh + 1)

  act(() => actions.Home.navigate('A', {y: 2}))
  act(() => actions.A.navigate('Asking'))
  await answered(false, () => actions.Asking.back({x: 1}))
  // The refused way back carried `x: 1`. Leaving by the arrow afterwards must not deliver it, so A
  // keeps only `y`.
  await answered(true, rootNavigation.goBack)
  expect(routes()?.[1]).toEqual(['A', {y: 2}])
  act(() => actions.A.navigate('Asking'))
  await answered(true, () => actions.Asking.back({x: 2}))
  expect(routes()).toEqual([
    ['Home', undefined],
    ['A', {y: 2, x: 2}],
  ])
  // One question for each of the five attempts to leave, refused or not; the repeated action does
  // not ask again.
  expect(ask).toHaveBeenCalledTimes(5)
})

test('code without a screen navigates once there is a container', () => {
  // Nothing can be navigated yet, and the call must not throw.
  rootNavigation.relpace('Home')
  open()
  act(() => void rootNavigation.navigate('Nested'))
  act(() => rootNavigation.relpace('A'))
  expect(routes()?.map(([name]) => name)).toEqual(['Home', 'A'])
  act(() => rootNavigation.goBack())
  // Home is the last screen left, so this one must change nothing.
  act(() => rootNavigation.goBack())
  expect(routes()?.map(([name]) => name)).toEqual(['Home'])
})
