import {BackHandler, NativeModules} from 'react-native'
import type {ScanStrModule} from './types'

const absent: ScanStrModule = {
  startBoardcast() {},
  onPause() {},
  onResume() {},
  killAppProcess: () => BackHandler.exitApp(),
}

export const ScanStr: ScanStrModule = NativeModules.ScanStr ?? absent
