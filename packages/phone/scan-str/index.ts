/*
 * Gives the native scanner module, or a substitute that ignores the scanning calls and leaves
 * ending the app to `endApp`.
 */
import {NativeModules} from 'react-native'
import {endApp} from '../events/listeners'
import type {ScanStrModule} from './types'

const absent: ScanStrModule = {
  startBoardcast() {},
  onPause() {},
  onResume() {},
  killAppProcess: endApp,
}

export const ScanStr: ScanStrModule = NativeModules.ScanStr ?? absent
