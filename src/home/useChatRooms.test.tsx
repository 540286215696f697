/*
 * Follows chat events through the hook to the number on the screen, with the chat container
 * replaced by a given `queryRoomsV2`. The hook asks whether its screen is focused, so it is drawn
 * inside a real stack. The first test holds answers back and moves a fake clock; the second
 * answers at once in real time.
 */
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

/**
 * The async form also lets promises settle between timers, which the hook's chain of awaits needs.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time))

afterEach(() => void vi.useRealTimers())

function open(queryRoomsV2: () => Promise<object[]>) {
  vi.spyOn(containerLoader, 'load').mockResolvedValue({queryRoomsV2})
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Unread} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
}

const message = () => emit('im-mqtt', {payloadString: '{"action":"message-add"}'})

test('messages that come faster than the rooms are answered wait for the answer, 10 s at most', async () => {
  vi.useFakeTimers()
  // Each query leaves its resolver here, so the length counts the queries and `answers[n]` settles
  // one of them.
  const answers: ((rooms: object[]) => void)[] = []
  open(() => new Promise(answer => answers.push(answer)))
  async function receive() {
    act(message)
    await pass(100)
  }
  await receive()
  await receive()
  // One query from the first draw and one from the first message. The second message only waits.
  expect(answers).toHaveLength(2)
  answers[1]([{unreadCount: 1}])
  await pass(100)
  screen.getByText('1 unread')
  // The answer ended the wait, so the message that had been waiting caused a third query.
  expect(answers).toHaveLength(3)

  await receive()
  await pass(9000)
  await receive()
  // About 9.3 s into the third query, two more messages are still waiting; the next second passes
  // the limit and one query serves both.
  expect(answers).toHaveLength(3)
  await pass(1000)
  expect(answers).toHaveLength(4)
  await receive()
  expect(answers).toHaveLength(4)
  answers[3]([])
  await pass(100)
  expect(answers).toHaveLength(5)
  // Nothing waits behind the fifth query, so its time runs out without another one, and the next
  // message asks at once.
  await pass(10_000)
  await receive()
  expect(answers).toHaveLength(6)
  answers[5]([{unreadCount: 4}])
  await pass(100)
  screen.getByText('4 unread')
  expect(answers).toHaveLength(6)
})

test('a message that comes while the chat answers at once counts, too', async () => {
  let unreadCount = 0
  const receive = () => {
    unreadCount++
    message()
  }
  open(async () => {
    // Taken before the next message raises the count: the query after the first message answers 1,
    // and only one more query can bring the 2.
    const rooms = [{unreadCount}]
    if (unreadCount === 1) receive()
    return rooms
  })
  await screen.findByText('0 unread')
  act(receive)
  await screen.findByText('2 unread')
})
