import {useIsFocused} from '@react-navigation/native'
import {useForceUpdate} from '@tamo/core/hooks'
import {useLoad} from '@tamo/core/requests'
import {authModel, sleep} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'
import {containerLoader} from '@tamo/phone/containers'
import {on} from '@tamo/phone/events'
import {network} from '@tamo/phone/network'
import {useLatest} from '@tamo/tamo/held'
import {useEffect} from 'react'

type Room = {unreadCount?: number}
type ChatApi = {queryRoomsV2(tel: string): Promise<Room[] | undefined>}

/** In ms. A query that takes longer holds up the next no more. */
const HANGING = 10_000

const changes = ['message-add', 'room-add', 'message-update']

function changesRooms(event: {payloadString: string}) {
  try {
    return changes.includes(JSON.parse(event.payloadString).action)
  } catch (error) {
    console.warn('a chat event could not be read', error)
    return false
  }
}

async function queryRooms() {
  try {
    if (!(await network.isConnected())) throw new Error('no network')
    const {queryRoomsV2} = await containerLoader.load<ChatApi>('RemoteAppIm', './Api')
    return (await queryRoomsV2(String(authModel.state.userInfos.tel))) ?? []
  } catch (error) {
    console.warn('错误信息', error)
    throw error
  }
}

/** Chat rooms of the signed-in person, as the chat application knows them. */
export function useChatRooms() {
  // What was read on another screen counts on the way back.
  const {data, again} = useLoad(queryRooms, {focused: useIsFocused()}, {keep: true})
  const [countAgain] = useForceUpdate()

  const ask = useLatest(again)
  useEffect(() => {
    let due = false
    let asking = false
    return on('im-mqtt', async event => {
      if (!changesRooms(event)) return
      due = true
      if (asking) return
      asking = true
      // One after the other: in a busy chat each message would drop the answer that is on its way.
      while (due) {
        due = false
        await Promise.race([ask(), sleep(HANGING)])
      }
      asking = false
    })
  }, [ask])
  // The chat application changes the rooms in place and tells so.
  useEffect(() => on('im-mqtt__UnreadMessagesLen', countAgain), [countAgain])

  const rooms = recordsIn(data)
  return {rooms, unread: rooms.reduce((sum, {unreadCount}) => sum + (Number(unreadCount) || 0), 0)}
}
