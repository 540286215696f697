import BlobUtil from 'react-native-blob-util'
import {whichPhone} from '../device'
import type {Pickers} from './types'

const week = 7 * 24 * 60 * 60 * 1000

/** As the picker's library names a photo, a film, and a picture that it has made smaller. */
const ownName = /^(image-|video-)?[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}\d*\.(jpg|mp4)$/

export const removeOldShots: Pickers['removeOldShots'] = async () => {
  if (whichPhone() === 'ios') return
  const {fs} = BlobUtil
  const folder = fs.dirs.PictureDir
  if (!(await fs.exists(folder))) return
  for (const {type, filename, path, lastModified} of await fs.lstat(folder)) {
    if (type !== 'file' || !ownName.test(filename) || !(Number(lastModified) < Date.now() - week)) continue
    await fs.unlink(path).catch(error => console.warn('an old shot was not removed:', error))
  }
}
