import NetInfo from '@react-native-community/netinfo'
import {NativeModules} from 'react-native'
import type {Network} from './types'

// An iPhone would ask an address of Google's over and over, for an answer that nobody here reads.
NetInfo.configure({reachabilityShouldRun: () => false})

// Right after the start the state is not known yet; then a request is worth trying.
export const network: Network = {
  isConnected: async () => (await NetInfo.fetch()).isConnected !== false,
  listen: listener => NetInfo.addEventListener(state => listener(state.isConnected !== false)),
  openSettings: () => NativeModules.NetworkSettings?.goToNetworkSettings(),
}
