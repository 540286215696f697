import {CameraRoll} from '@react-native-camera-roll/camera-roll'
import type {SaveToAlbum} from './types'

/** An iPhone that allows only adding pictures doesn't show the new one, which the library takes for a failure. */
const isUnseen = ({code, domain}: {code?: string; domain?: string}) =>
  code === 'E_UNABLE_TO_SAVE' && domain === 'RCTErrorDomain'

export const saveToAlbum: SaveToAlbum = async file => {
  try {
    await CameraRoll.saveAsset(file, {type: 'photo'})
  } catch (error) {
    if (!isUnseen(error as object)) throw error
  }
}
