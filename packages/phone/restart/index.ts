import {DevSettings, NativeModules} from 'react-native'

/** Starts the whole script side afresh. */
export function restartApp() {
  const updater = NativeModules.NativeHotUpdate
  if (updater) updater.restartApp()
  else DevSettings.reload()
}
