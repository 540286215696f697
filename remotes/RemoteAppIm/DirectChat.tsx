import {PageWrapper} from '@tamo/common'
import {Failure, useSend} from '@tamo/core/requests'
import {network} from '@tamo/phone/network'
import {useInView} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {Bubble, Conversation} from './Conversation'
import {addMessage, type Contact, markRead, useRooms} from './rooms'

/** A chat with one contact, who greets and answers by machine; the application itself keeps the messages. */
export function DirectChat({person, contact}: {person: string; contact: Contact}) {
  const room = useRooms(person).find(({name}) => name === contact.name)
  const inView = useInView()
  useEffect(() => {
    if (!room) addMessage(person, contact, {text: contact.greeting})
    else if (inView && room.unreadCount) markRead(room)
  })

  const {send} = useSend(async (text: string) => {
    if (!(await network.isConnected())) throw new Failure('网络中断，消息未发送')
    addMessage(person, contact, {text, own: true})
    addMessage(person, contact, {text: contact.answer})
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
