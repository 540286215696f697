/*
 * Notes the call and shows a dialog in place of the system's settings page.
 */
import {Alert} from '../react-native/Alert.web'
import {noteNativeCall} from '../simulator/nativeCall.web'
import type {NetworkSettingsModule} from './types'

export const NetworkSettings: NetworkSettingsModule | undefined = {
  goToNetworkSettings() {
    noteNativeCall('NetworkSettings.goToNetworkSettings')
    Alert.alert('网络设置', '手机自带的设置页面', [{text: '返回应用'}], {cancelable: true})
  },
}
