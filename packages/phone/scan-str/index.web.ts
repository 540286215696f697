import {DeviceEventEmitter} from 'react-native'
import {emit} from '../events'
import {offerKnob} from '../simulator/index.web'
import type {ScanStrModule} from './types'

let scanning = true
offerKnob('scannerReady', () => scanning && DeviceEventEmitter.listenerCount('onEvent') > 0)
offerKnob('scan', (code: string) => scanning && emit('onEvent', {code}))

let receiving = false
offerKnob('scannerReceiving', () => receiving)

const homeScreen = '<body style="margin:0;background:linear-gradient(160deg,#31517a,#1d2129)"></body>'

export const ScanStr: ScanStrModule = {
  startBoardcast() {
    receiving = true
  },
  onPause() {
    scanning = false
  },
  onResume() {
    scanning = true
  },
  /** What is left is the phone's own screen; going back in the browser opens the app again. */
  killAppProcess: () => location.assign(URL.createObjectURL(new Blob([homeScreen], {type: 'text/html'}))),
}
