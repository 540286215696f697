import {keptLink} from '../bluetooth/link.web'
import {whichPhone} from '../device'
import {emit} from '../events'
import type {BluetoothScaleModule} from './types'

let listening = false
const link = keptLink('scale', connected => listening && emit('saidConnectStatus', connected))

const scale: BluetoothScaleModule = {
  initDataListener() {
    listening = true
  },
  // The simulated scales are known without a search of the module's own.
  scanSaid() {},
  connectSaid: link.connect,
  disconnectSaid: link.close,
}

export const HoldBluetooth: BluetoothScaleModule | undefined = whichPhone() === 'android' ? scale : undefined
