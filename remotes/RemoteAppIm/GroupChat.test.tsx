/*
 * Checks that `GroupChat` shows the chat service's own reason when it refuses to let somebody read
 * a group.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createRoom} from '@tamo/core/im'
import {render, screen} from '@testing-library/react'
import {test} from 'vitest'
import {servicesSignedInAs} from '../../backend/signedInForTests'
import {GroupChat} from './GroupChat'

// The sign-in has to be finished before the test makes its room and reads it.
await servicesSignedInAs('lina')

test('whoever is no member of a group is told so in the words of the service', async () => {
  // The room is made for two other people. No `tel` is needed below, as reading sends only the id.
  const others = ['13911110004', '13911110005']
  const room = await createRoom(others, '群聊', {})
  render(
    <NavigationContainer>
      <GroupChat id={String(room?.id)} />
    </NavigationContainer>,
  )
  await screen.findByText('不是群成员')
})
