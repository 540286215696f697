/*
 * Lists the chat rooms of the signed-in person, with the last message and the number of unread
 * ones. The rooms come from the shared store in `rooms`, where `addMessage` moves a room to the
 * front, so the order here needs no sorting. A press opens `ChatScreen` with the room's name as
 * its id, from which `contactFor` finds the contact again.
 */
import {XDot} from '@tamo/common'
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {RemoteScreenProps} from '../types'
import {useRooms} from './rooms'

export default function ChatHome({authModel, navigation}: RemoteScreenProps) {
  // Rooms are matched by strict equality on `tel`, so it has to be a string here, just as where
  // `ChatScreen` and `MqttWrap` convert it.
  const rooms = useRooms(String(authModel.state.userInfos.tel))
  // There is no `PageWrapper` here, so the page itself keeps clear of the status bar.
  const {top} = useSafeAreaInsets()

  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <Text style={styles.title}>消息</Text>
      <ScrollView>
        {rooms.map(({name, messages, unreadCount}) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            onPress={() => navigation.navigate('RemoteAppIm.ChatScreen', {id: name})}
            style={({pressed}) => [styles.room, pressed && styles.pressed]}
          >
            <View style={styles.texts}>
              <Text style={styles.name}>{name}</Text>
              <Text numberOfLines={1} style={styles.message}>
                {messages.at(-1)?.text}
              </Text>
            </View>
            {unreadCount ? <XDot text={unreadCount} /> : null}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The `marginTop` of 1 on `room` lets the grey page show through as a thin line between the white
 * rows.
 */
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
})
