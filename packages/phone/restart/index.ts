import {DevSettings, NativeModules} from 'react-native'
import {emit} from '../events'

/** Starts the whole script side afresh. */
export function restartApp() {
  emit('appEnds')
  const updater = NativeModules.NativeHotUpdate
  if (updater) updater.restartApp()
  else DevSettings.reload()
}
