import type {Screens} from '../types'

export default {
  ChatHome: () => import('./ChatHome'),
  MqttWrap: () => import('./MqttWrap'),
} satisfies Screens
