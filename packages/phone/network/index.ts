import NetInfo from '@react-native-community/netinfo'
import {NativeModules} from 'react-native'
import type {Network} from './types'

// Right after the start the state is not known yet; then a request is worth trying.
export const network: Network = {
  isConnected: async () => (await NetInfo.fetch()).isConnected !== false,
  listen: listener => NetInfo.addEventListener(state => listener(state.isConnected !== false)),
  openSettings: () => NativeModules.NetworkSettings?.goToNetworkSettings(),
}
