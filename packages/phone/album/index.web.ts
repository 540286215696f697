import {whichPhone} from '../device'
import {albumDirectory, disk, nameOf} from '../file-system/disk.web'
import {fileAt} from '../file-system/held.web'
import {permissions} from '../permissions'
import type {SaveToAlbum} from './types'

export const saveToAlbum: SaveToAlbum = async file => {
  // An iPhone's album asks by itself.
  if (whichPhone() === 'ios') {
    const [state] = await permissions.request('ios.permission.PHOTO_LIBRARY')
    if (state !== 'granted' && state !== 'limited') throw new Error('Access to photo library was denied')
  }
  const content = await fileAt(file)
  // Like a phone, it tells films by their suffix, and fails on what is no picture.
  if (!/\.(mov|mp4|webm)$/i.test(file)) (await createImageBitmap(content)).close()
  await disk.write(`${albumDirectory}/${nameOf(file)}`, content)
}
