import {PageWrapper} from '@tamo/common'
import {Failure, useSend} from '@tamo/core/requests'
import {network} from '@tamo/phone/network'
import {useInView} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {Bubble, Conversation} from './Conversation'
import {addMessage, type Contact, markRead, useRooms} from './rooms'

/** A chat with one contact, who greets and answers by machine; the application itself keeps the messages. */
export function DirectChat({tel, contact}: {tel: string; contact: Contact}) {
  const room = useRooms(tel).find(({name}) => name === contact.name)
  const inView = useInView()
  // Looked at after each draw: the rooms change in place.
  useEffect(() => {
    if (!room) addMessage(tel, contact, {text: contact.message})
    else if (inView && room.unreadCount) markRead(room)
  })

  const {send} = useSend(async (text: string) => {
    if (!(await network.isConnected())) throw new Failure('网络中断，消息未发送')
    addMessage(tel, contact, {text, own: true})
    addMessage(tel, contact, {text: contact.answer})
  })

  return (
    <PageWrapper title={contact.name} theme="light-content">
      <Conversation placeholder="请输入消息" onSend={send}>
        {room?.messages.map(message => (
          <Bubble key={message.id} {...message} />
        ))}
      </Conversation>
    </PageWrapper>
  )
}
