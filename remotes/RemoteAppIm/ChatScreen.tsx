import type {RemoteScreenProps} from '../types'
import {DirectChat} from './DirectChat'
import {GroupChat} from './GroupChat'
import {contactFor} from './rooms'

export default function ChatScreen({authModel, route}: RemoteScreenProps) {
  const tel = String(authModel.state.userInfos.tel)
  const id = String(route.params?.id ?? '')
  if (id.startsWith('group-')) return <GroupChat key={id} id={id} tel={tel} />
  const contact = contactFor(id)
  // Another chat may take this one's place on the screen; a half-written text doesn't go along.
  return <DirectChat key={contact.name} tel={tel} contact={contact} />
}
