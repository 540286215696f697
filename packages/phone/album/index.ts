import {CameraRoll} from '@react-native-camera-roll/camera-roll'
import {Image} from 'react-native'
import type {SaveToAlbum} from './types'

/** The suffixes by which the library takes a file for a film. */
const isFilm = (file: string) => /\.(mov|mp4)$/i.test(file)

/** What is none would end an iPhone's app, and Android would say that it was saved. */
async function checkPicture(file: string) {
  // Android takes a bare path for the name of a picture of the app's own. Of a web page an iPhone says that it is 0 wide.
  const {width} = await Image.getSize(file.replace(/^\//, 'file:///'))
  if (!width) throw new Error('The file is no picture')
}

/** An iPhone that allows only adding pictures doesn't show the new one, which the library takes for a failure. */
const isUnseen = ({code, domain}: {code?: string; domain?: string}) =>
  code === 'E_UNABLE_TO_SAVE' && domain === 'RCTErrorDomain'

export const saveToAlbum: SaveToAlbum = async file => {
  if (!isFilm(file)) await checkPicture(file)
  try {
    await CameraRoll.saveAsset(file)
  } catch (error) {
    if (!isUnseen(error as object)) throw error
  }
}
