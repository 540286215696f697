/*
 * Renders the home tabs in a real stack and drawn-down surroundings: home, workbench and the
 * home's services are replaced, while stores, navigation and the loader of the chat are the real
 * ones. The tests cover a tab that throws, needless drawing of the scenes, and a chat whose first
 * load fails. They share the switch and the counter below, and those are not reset in between.
 */
import {NavigationContainer, StackActions} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {navigationRef} from '@tamo/core/navigation'
import {useHomeStore} from '@tamo/core/stores'
import type {ContainerModule} from '@tamo/phone/containers'
import {emit} from '@tamo/phone/events'
import {remoteAppsConfig} from '@tamo/remote/containers'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {HomeTabs} from './HomeTabs'

/**
 * The home throws as long as this is true. The first test turns it off, and it stays off for those
 * after it.
 */
let broken = true
let draws = 0
vi.mock('@tamo/business-base/screens/home', () => ({
  Home() {
    // Counted before the throw, so failed draws count too.
    draws++
    if (broken) throw new Error('broken')
    return <Text>销售额</Text>
  },
}))
vi.mock('@tamo/business-base/screens/workbench', () => ({Staging: () => <Text>全部应用</Text>}))
vi.mock('./useHomeServices', () => ({useHomeServices() {}}))

declare const phone: {setNetwork(on: boolean): void}

const Stack = createNativeStackNavigator()
const tab = (name: string) => screen.getByRole('tab', {name})
const selected = () => screen.getByRole('tab', {selected: true}).textContent

const open = () =>
  render(
    <SafeAreaProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={HomeTabs} />
          <Stack.Screen name="Page" component={Text} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  )

test('a tab that throws leaves the others usable, and an index that no tab has changes nothing', async () => {
  open()
  screen.getByText('页面出错了，请重试')
  fireEvent.click(tab('工作台'))
  await screen.findByText('全部应用')

  const {setHomeTabIndex} = useHomeStore.getState()
  // Two tabs are shown here, so 2 is the first index past the end. The others are negative,
  // fractional or no numbers at all.
  for (const index of [-1, 2, 0.5, null, '0']) act(() => setHomeTabIndex(index as number))
  // Goes past setHomeTabIndex, so a check in that function alone would not be enough to keep the
  // index at 1.
  act(() => useHomeStore.setState({homeTabIndex: -1}))
  expect([selected(), useHomeStore.getState().homeTabIndex]).toEqual(['工作台', 1])

  fireEvent.click(tab('首页'))
  // Has to come before the press on 重试, which draws the home again at once.
  broken = false
  fireEvent.click(screen.getByText('重试'))
  screen.getByText('销售额')
})

test('neither a chat message nor a page over the home draws the scenes anew', async () => {
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 50)))
  open()
  // Draws that belong to the opening have to be over before the count is taken.
  await settle()
  const before = draws
  act(() => emit('im-mqtt', {payloadString: '{"action":"message-add"}'}))
  await settle()
  // The push covers the home and the pop uncovers it. Each changes the navigation state, and
  // neither may reach the memoized scenes.
  for (const step of [StackActions.push('Page'), StackActions.pop()]) {
    act(() => navigationRef.current?.dispatch(step))
    await settle()
  }
  expect(draws).toBe(before)
})

test('the chat comes up with the network, also when its first load breaks off only then', async () => {
  let breakOff = (_: Error) => {}
  // The executor runs at once, so breakOff already holds the real reject when the next statement
  // is reached.
  let running = new Promise<ContainerModule>((_, reject) => {
    breakOff = reject
  })
  // Reads running at each call, so that a later attempt can get another promise than the first.
  const load = vi.fn(() => running)
  Object.assign(remoteAppsConfig.RemoteAppIm ?? {}, {importFn: load})
  open()
  await vi.waitFor(() => expect(load).toHaveBeenCalled())
  // The network goes and returns while the first load is still pending, so its return can't yet
  // repair anything.
  act(() => phone.setNetwork(false))
  act(() => phone.setNetwork(true))
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  breakOff(new Error('broken off'))
  // Set before the rejection is handled, as handlers run only after this synchronous code. The
  // next attempt therefore finds a working module, and it has to come without another change of
  // the network.
  running = Promise.resolve({default: () => <Text>聊天</Text>})
  await screen.findByText('聊天')
})
