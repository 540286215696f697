import NetInfo, {type NetInfoState} from '@react-native-community/netinfo'
import {NativeModules} from 'react-native'
import {apart} from '../faults/apart'
import type {Network} from './types'

// An iPhone would ask an address of Google's over and over, for an answer that nobody here reads.
NetInfo.configure({reachabilityShouldRun: () => false})

// Right after the start, and where Android 11 refuses to tell, the state is not known; a request is worth trying.
const connected = ({type}: NetInfoState) => type !== 'none'

export const network: Network = {
  isConnected: async () => connected(await NetInfo.fetch()),
  listen: listener => NetInfo.addEventListener(apart(state => listener(connected(state)))),
  openSettings: () => NativeModules.NetworkSettings?.goToNetworkSettings(),
}
