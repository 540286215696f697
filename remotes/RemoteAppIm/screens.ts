/*
 * Names the chat screens, imported on demand; `ChatHome` navigates by the key `ChatScreen`.
 */
import type {Screens} from '../types'

export default {
  ChatHome: () => import('./ChatHome'),
  ChatScreen: () => import('./ChatScreen'),
  MqttWrap: () => import('./MqttWrap'),
} satisfies Screens
