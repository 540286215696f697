import {useForceUpdate} from '@tamo/core/hooks'
import {emit, on} from '@tamo/phone/events'
import {useEffect} from 'react'

/** Somebody who writes one message, over and over, and has one answer. */
export type Contact = {name: string; message: string; answer: string}
type Message = {text: string; own?: boolean}
export type Room = {tel: string; name: string; messages: (Message & {id: number})[]; unreadCount: number}

export const manager: Contact = {name: '陈经理', message: '请确认今天的补货单', answer: '好的，辛苦了！'}
const service: Contact = {
  name: '在线客服',
  message: '您好！请问有什么可以帮您？',
  answer: '已收到，客服会尽快回复您。',
}

/** A contact's name is the id of the room with them; the customer service is there for every other id. */
export const contactFor = (id: string) => (id === manager.name ? manager : service)

let rooms: Room[] = []

/** The person's rooms, the one with the newest message first. */
export const roomsOf = (tel: string) => rooms.filter(room => room.tel === tel)

/** `roomsOf`, drawn anew with each change. */
export function useRooms(tel: string) {
  const [draw] = useForceUpdate()
  useEffect(() => on('im-mqtt', draw), [draw])
  useEffect(() => on('im-mqtt__UnreadMessagesLen', draw), [draw])
  return roomsOf(tel)
}

/** The app counts `unreadCount` on the rooms that it was given, so they are changed in place. */
export function addMessage(tel: string, {name}: Contact, message: Message) {
  const room = roomsOf(tel).find(other => other.name === name) ?? {tel, name, messages: [], unreadCount: 0}
  room.messages.push({...message, id: room.messages.length})
  if (!message.own) room.unreadCount++
  rooms = [room, ...rooms.filter(other => other !== room)]
  emit('im-mqtt', {payloadString: JSON.stringify({action: 'message-add', content: message})})
}

export function markRead(room: Room) {
  room.unreadCount = 0
  emit('im-mqtt__UnreadMessagesLen')
}
