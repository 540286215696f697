import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {useHomeStore} from '@tamo/core/stores'
import type {ContainerModule} from '@tamo/phone/containers'
import {remoteAppsConfig} from '@tamo/remote/containers'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {HomeTabs} from './HomeTabs'

let broken = true
vi.mock('@tamo/business-base/screens/home', () => ({
  Home() {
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
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={HomeTabs} />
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
  for (const index of [-1, 2, 0.5, null, '0']) act(() => setHomeTabIndex(index as number))
  act(() => useHomeStore.setState({homeTabIndex: -1}))
  expect([selected(), useHomeStore.getState().homeTabIndex]).toEqual(['工作台', 1])

  fireEvent.click(tab('首页'))
  broken = false
  fireEvent.click(screen.getByText('重试'))
  screen.getByText('销售额')
})

test('the chat comes up with the network, also when its first load breaks off only then', async () => {
  let breakOff = (_: Error) => {}
  let running = new Promise<ContainerModule>((_, reject) => {
    breakOff = reject
  })
  const load = vi.fn(() => running)
  Object.assign(remoteAppsConfig.RemoteAppIm ?? {}, {importFn: load})
  open()
  await vi.waitFor(() => expect(load).toHaveBeenCalled())
  act(() => phone.setNetwork(false))
  act(() => phone.setNetwork(true))
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  breakOff(new Error('broken off'))
  running = Promise.resolve({default: () => <Text>聊天</Text>})
  await screen.findByText('聊天')
})
