import {PageWrapper} from '@tamo/common'
import {TamoButton} from '@tamo/tamo'
import {useRef, useState} from 'react'
import {ScrollView, StyleSheet, Text, TextInput, View} from 'react-native'
import type {RemoteScreenProps} from '../types'

type Message = {id: number; text: string; own?: boolean}

/** A chat in which a machine answers; nothing of it leaves the screen. */
export default function ChatScreen({authModel, route}: RemoteScreenProps) {
  const name = authModel.use(state => state.userInfos.name)
  const [messages, setMessages] = useState<Message[]>([{id: 0, text: `${name}，您好！请问有什么可以帮您？`}])
  const [draft, setDraft] = useState('')
  const list = useRef<ScrollView>(null)

  function send() {
    if (!draft.trim()) return
    const id = messages.length
    setMessages([...messages, {id, text: draft.trim(), own: true}, {id: id + 1, text: '已收到，客服会尽快回复您。'}])
    setDraft('')
  }

  return (
    <PageWrapper title="在线客服" theme="light-content">
      <ScrollView
        ref={list}
        contentContainerStyle={styles.list}
        onContentSizeChange={() => list.current?.scrollToEnd()}
      >
        <Text style={styles.chat}>{`会话 ${route.params?.id ?? ''}`}</Text>
        {messages.map(({id, text, own}) => (
          <View key={id} style={[styles.bubble, own && styles.ownBubble]}>
            <Text style={[styles.text, own && styles.ownText]}>{text}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <TextInput
          placeholder="请输入您的问题"
          placeholderTextColor="#86909C"
          value={draft}
          onChangeText={setDraft}
          onSubmitEditing={send}
          style={styles.field}
        />
        <TamoButton type="primary" size="m" disabled={!draft.trim()} onPress={send}>
          发送
        </TamoButton>
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  list: {gap: 12, padding: 12},
  chat: {color: '#86909C', fontSize: 12, textAlign: 'center'},
  bubble: {maxWidth: '80%', alignSelf: 'flex-start', padding: 10, borderRadius: 10, backgroundColor: '#fff'},
  ownBubble: {alignSelf: 'flex-end', backgroundColor: '#1A6AFF'},
  text: {color: '#1D2129', fontSize: 15, lineHeight: 22},
  ownText: {color: '#fff'},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, backgroundColor: '#fff'},
  field: {flex: 1, minWidth: 0, height: 36, paddingHorizontal: 14, borderRadius: 18, backgroundColor: '#F4F5F7'},
})
