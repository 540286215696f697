import {PageWrapper} from '@tamo/common'
import {useState} from 'react'
import type {RemoteScreenProps} from '../types'
import {Bubble, Conversation} from './Conversation'
import {GroupChat} from './GroupChat'

type Message = {id: number; text: string; own?: boolean}

export default function ChatScreen({authModel, route}: RemoteScreenProps) {
  const name = authModel.use(state => state.userInfos.name)
  const tel = String(authModel.state.userInfos.tel)
  const id = String(route.params?.id ?? '')
  return id.startsWith('group-') ? <GroupChat key={id} id={id} tel={tel} /> : <ServiceChat id={id} name={name} />
}

/** A chat in which a machine answers; nothing of it leaves the screen. */
function ServiceChat({id, name}: {id: string; name?: string}) {
  const [messages, setMessages] = useState<Message[]>([{id: 0, text: `${name}，您好！请问有什么可以帮您？`}])

  function send(text: string) {
    const next = messages.length
    setMessages([...messages, {id: next, text, own: true}, {id: next + 1, text: '已收到，客服会尽快回复您。'}])
    return true
  }

  return (
    <PageWrapper title="在线客服" theme="light-content">
      <Conversation heading={`会话 ${id}`} placeholder="请输入您的问题" onSend={send}>
        {messages.map(message => (
          <Bubble key={message.id} {...message} />
        ))}
      </Conversation>
    </PageWrapper>
  )
}
