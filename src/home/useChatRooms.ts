import {useIsFocused} from '@react-navigation/native'
import {authModel} from '@tamo/core/session'
import {containerLoader} from '@tamo/phone/containers'
import {on} from '@tamo/phone/events'
import {network} from '@tamo/phone/network'
import {useEffect, useReducer, useRef, useState} from 'react'

type Room = {unreadCount?: number}
type ChatApi = {queryRoomsV2(tel: string): Promise<Room[] | undefined>}

const changes = ['message-add', 'room-add', 'message-update']

function changesRooms({payloadString}: {payloadString: string}) {
  try {
    return changes.includes(JSON.parse(payloadString).action)
  } catch (error) {
    console.warn('a chat event could not be read', error)
    return false
  }
}

/** An application that is first loaded without a network stays out until the restart, so the chat waits for one. */
function useBeenOnline() {
  const [online, setOnline] = useState(false)
  useEffect(() => network.listen(connected => connected && setOnline(true)), [])
  return online
}

/** Chat rooms of the signed-in person, as the chat application knows them. */
export function useChatRooms() {
  const focused = useIsFocused()
  const online = useBeenOnline()
  const [rooms, setRooms] = useState<Room[]>([])
  const [, countAgain] = useReducer((count: number) => count + 1, 0)
  const lastQuery = useRef(0)

  // The chat application changes the rooms in place and tells so.
  useEffect(() => on('im-mqtt__UnreadMessagesLen', countAgain), [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was read on another screen counts on the way back
  useEffect(() => {
    async function query() {
      const number = ++lastQuery.current
      try {
        if (!(await network.isConnected())) return
        const {queryRoomsV2} = await containerLoader.load<ChatApi>('RemoteAppIm', './Api')
        const found = (await queryRoomsV2(String(authModel.state.userInfos.tel))) ?? []
        if (number === lastQuery.current) setRooms(found)
      } catch (error) {
        console.warn('错误信息', error)
      }
    }
    query()
    return on('im-mqtt', event => {
      if (changesRooms(event)) query()
    })
  }, [focused, online])

  return {online, rooms, unread: rooms.reduce((sum, {unreadCount = 0}) => sum + unreadCount, 0)}
}
