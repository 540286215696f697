import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {useHomeStore} from '@tamo/core/stores'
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

const Stack = createNativeStackNavigator()
const tab = (name: string) => screen.getByRole('tab', {name})
const selected = () => screen.getByRole('tab', {selected: true}).textContent

test('a tab that throws leaves the others usable, and an index that no tab has changes nothing', async () => {
  render(
    <SafeAreaProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={HomeTabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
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
