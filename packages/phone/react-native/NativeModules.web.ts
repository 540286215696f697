import {NativeModules as webModules} from 'react-native-web'
import {printers} from '../printer/index.web'

/** Remote applications call these native modules by themselves. */
export const NativeModules = {
  ...webModules,
  ...printers,
}
