import {emit} from '@tamo/phone/events'
import {offerKnob} from '@tamo/phone/simulator'
import {useEffect} from 'react'
import type {RemoteScreenProps} from '../types'
import {receive} from './rooms'

/** Keeps the connection of the chat and passes on what arrives; here the simulator writes the messages. */
export default function MqttWrap({authModel}: RemoteScreenProps) {
  useEffect(() => {
    offerKnob('receiveMessage', (text = '请确认今天的补货单', sender = '陈经理') => {
      receive(String(authModel.state.userInfos.tel), sender, text)
      emit('im-mqtt', {payloadString: JSON.stringify({action: 'message-add', content: {text}})})
    })
  }, [authModel])
  return null
}
