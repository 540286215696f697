/*
 * Runs the stack with small pages in a real navigation container and checks the rules it keeps: a
 * screen that throws fails alone, a new home closes everything, and navigation actions leave the
 * first screen in place. Tests act through `navigationRef` and compare the route names of the root
 * state. Which pages throw is set in `broken`, refilled before each test.
 */
import {CommonActions, NavigationContainer, StackActions, usePreventRemove, useRoute} from '@react-navigation/native'
import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {useRefreshStore} from '@tamo/core/stores'
import {alertId, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {beforeEach, expect, test, vi} from 'vitest'
import {ScreenStack} from './ScreenStack'

/**
 * Read at each draw, so emptying it lets the next try succeed.
 */
let broken: string[] = []
function Page() {
  const {name} = useRoute()
  if (broken.includes(name)) throw new Error('broken')
  return <Text>{`${name} whole`}</Text>
}
/**
 * Stands for a page's own question before it is left. It uses the shared alert id, so a test can
 * see whether the alert is withdrawn.
 */
const ask = vi.fn(() => void floating.show(<Text>sure?</Text>, {id: alertId}))
function Form() {
  usePreventRemove(true, ask)
  return <Text>form</Text>
}
/**
 * `Titled` gets the stack's header through its title, although its group hides headers; the others
 * have none.
 */
const screens = {Home: Page, Order: Page, Titled: {title: '选择门店', component: Page}, Form}
const groups = [{screenOptions: {headerShown: false}, screens}]

const open = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <ScreenStack first="Home" groups={groups} />
    </NavigationContainer>,
  )
const go = (name: string) => act(() => navigationRef.current?.navigate(name as never))
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', {name}))
const routes = () => navigationRef.current?.getRootState()?.routes.map(({name}) => name)

beforeEach(() => {
  broken = ['Order', 'Titled']
})

test('a screen that throws says so, can be tried again, and left', async () => {
  open()
  go('Order')
  await screen.findByText('页面出错了，请重试')
  // Without a header from the stack, the failed page has to bring its own way back.
  await press('返回')
  expect(routes()).toEqual(['Home'])
  screen.getByText('Home whole')

  go('Titled')
  await screen.findByText('页面出错了，请重试')
  // Here the stack's header stays above the failed body.
  screen.getByText('选择门店')
  broken = []
  await press('重试')
  screen.getByText('Titled whole')
})

test('where nothing is left to go back to, signing out helps against what the phone has stored', async () => {
  authModel.setUserInfos({id: 7})
  authModel.setIsLoggedIn(true)
  broken = ['Home']
  open()
  // The home is the only route, so `canGoBack` is false and the way out is drawn instead of the
  // failed page.
  screen.getByRole('button', {name: '重新打开'})
  // Mended before the press, because signing out draws the home afresh.
  broken = []
  await press('重新登录')
  expect(authModel.isLoggedIn).toBe(false)
  screen.getByText('Home whole')
})

test('a new home closes all screens, also one that asks before it is left', async () => {
  broken = []
  open()
  go('Form')
  act(() => navigationRef.current?.goBack())
  // Going back is prevented: the page asks once and both routes stay, with the alert open.
  expect([ask.mock.calls.length, routes()]).toEqual([1, ['Home', 'Form']])

  act(() => useRefreshStore.getState().setHomeRefresh())
  // The count is still 1, so the page was closed without being asked again, and its open alert
  // went with it.
  expect([ask.mock.calls.length, routes(), floating.isActive(alertId)]).toEqual([1, ['Home'], false])
  expect(screen.queryByText('form')).toBeNull()
})

const order = {name: 'Order'}
// Each case starts with the home alone. In the last, a page is pushed first, and opening the home
// then returns to the one beneath instead of adding a second.
test.each([
  ['resets the stack to itself', CommonActions.reset({routes: [order]}), ['Home', 'Order']],
  ['names the home, too', CommonActions.reset({routes: [{name: 'Home'}, order]}), ['Home', 'Order']],
  ['replaces the home', StackActions.replace('Order'), ['Home', 'Order']],
  ['opens the home over others', [StackActions.push('Order'), CommonActions.navigate('Home')], ['Home']],
])('the home stays as it is beneath a page that %s', async (_, actions, left) => {
  broken = []
  open()
  // The key rather than the name, since a home that was replaced by another would have the same
  // name but a new key.
  const home = () => navigationRef.current?.getRootState()?.routes[0].key
  const before = home()
  // `flat` lets a case give one action or several in order.
  for (const action of [actions].flat()) act(() => navigationRef.current?.dispatch(action))
  expect([routes(), home()]).toEqual([left, before])
  act(() => navigationRef.current?.dispatch(StackActions.popToTop()))
  screen.getByText('Home whole')
})
