import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {containerLoader} from '@tamo/phone/containers'
import {emit} from '@tamo/phone/events'
import {act, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {afterEach, expect, test, vi} from 'vitest'
import {useChatRooms} from './useChatRooms'

const Stack = createNativeStackNavigator()
const Unread = () => <Text>{`${useChatRooms().unread} unread`}</Text>

const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time))

afterEach(() => void vi.useRealTimers())

test('messages that come faster than the rooms are answered wait for the answer, 10 s at most', async () => {
  vi.useFakeTimers()
  const answers: ((rooms: object[]) => void)[] = []
  const queryRoomsV2 = () => new Promise<object[]>(answer => answers.push(answer))
  vi.spyOn(containerLoader, 'load').mockResolvedValue({queryRoomsV2})
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Unread} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  async function receive() {
    act(() => emit('im-mqtt', {payloadString: '{"action":"message-add"}'}))
    await pass(100)
  }
  await receive()
  await receive()
  expect(answers).toHaveLength(1)
  answers[0]([{unreadCount: 1}])
  await pass(100)
  screen.getByText('1 unread')
  expect(answers).toHaveLength(2)

  await receive()
  await pass(9000)
  await receive()
  expect(answers).toHaveLength(2)
  await pass(1000)
  expect(answers).toHaveLength(3)
  await receive()
  expect(answers).toHaveLength(3)
  answers[2]([])
  await pass(100)
  expect(answers).toHaveLength(4)
  await pass(10_000)
  await receive()
  expect(answers).toHaveLength(5)
  answers[4]([{unreadCount: 4}])
  await pass(100)
  screen.getByText('4 unread')
  expect(answers).toHaveLength(5)
})
