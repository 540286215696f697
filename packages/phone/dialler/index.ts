import {Linking} from 'react-native'
import type {Dialler} from './types'

export const dialler: Dialler = {
  canDial: number => Linking.canOpenURL(`tel:${number}`),
  dial: number => Linking.openURL(`tel:${number}`),
}
