import {emit, on} from '@tamo/phone/events'
import {useEffect, useReducer} from 'react'
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {RemoteScreenProps} from '../types'
import {type Room, roomsOf} from './rooms'

export default function ChatHome({authModel}: RemoteScreenProps) {
  const [, draw] = useReducer((count: number) => count + 1, 0)
  const {top} = useSafeAreaInsets()
  useEffect(() => on('im-mqtt', draw), [])

  function read(room: Room) {
    room.unreadCount = 0
    emit('im-mqtt__UnreadMessagesLen')
    draw()
  }

  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <Text style={styles.title}>消息</Text>
      <ScrollView>
        {roomsOf(String(authModel.state.userInfos.tel)).map(room => (
          <Pressable
            key={room.name}
            accessibilityRole="button"
            onPress={() => read(room)}
            style={({pressed}) => [styles.room, pressed && styles.pressed]}
          >
            <View style={styles.texts}>
              <Text style={styles.name}>{room.name}</Text>
              <Text numberOfLines={1} style={styles.message}>
                {room.lastMessage}
              </Text>
            </View>
            {room.unreadCount ? <Text style={styles.count}>{room.unreadCount}</Text> : null}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#F4F5F7'},
  title: {
    lineHeight: 44,
    backgroundColor: '#fff',
    color: '#1D2129',
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'center',
  },
  room: {flexDirection: 'row', alignItems: 'center', marginTop: 1, padding: 16, backgroundColor: '#fff'},
  pressed: {backgroundColor: '#F7F8FA'},
  texts: {flex: 1},
  name: {color: '#1D2129', fontSize: 16, lineHeight: 24},
  message: {color: '#86909C', fontSize: 13, lineHeight: 20},
  count: {
    minWidth: 18,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: '#F53F3F',
    color: '#fff',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
})
