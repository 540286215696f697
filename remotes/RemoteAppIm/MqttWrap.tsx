import {offerKnob} from '@tamo/phone/simulator'
import {useEffect} from 'react'
import type {RemoteScreenProps} from '../types'
import {addMessage, manager} from './rooms'

/** Keeps the connection of the chat and passes on what arrives; here the simulator has somebody write. */
export default function MqttWrap({authModel}: RemoteScreenProps) {
  useEffect(() => {
    offerKnob('receiveMessage', () =>
      addMessage(String(authModel.state.userInfos.tel), manager, {text: manager.message}),
    )
  }, [authModel])
  return null
}
