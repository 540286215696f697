/*
 * Notes the call and shows the text in an alert; the promise does not wait for the alert to be
 * closed.
 */
import {Alert} from '../react-native/Alert.web'
import {noteNativeCall} from '../simulator/nativeCall.web'
import type {ShareText} from './types'

export const shareText: ShareText = async message => {
  noteNativeCall('Share.share', {message})
  Alert.alert('分享', message, [{text: '关闭'}], {cancelable: true})
}
