/*
 * Stands in for the dialler with a note of the native call and an alert, or fails where none is
 * installed.
 */
import {Alert} from '../react-native/Alert.web'
import {noteNativeCall} from '../simulator/nativeCall.web'
import {hasDialler} from './installed.web'
import type {Dialler} from './types'

export const dialler: Dialler = {
  async dial(number) {
    if (!hasDialler.get()) throw new Error('nothing opens tel links')
    noteNativeCall('Linking.openURL', `tel:${number}`)
    Alert.alert('拨号', number, [{text: '返回应用'}], {cancelable: true})
  },
}
