import type {PickedFile} from '@tamo/core/uploads/types'
import {whichPhone} from '@tamo/phone/device'
import {pathOf} from '@tamo/phone/file-system/address'
import {convertToMp4} from '@tamo/phone/video-converter'
import {newTime} from './newName'

/**
 * Puts an MP4 copy in the place of an iPhone's QuickTime film, in the record itself, and says whether it did: the caller
 * then deletes `path` after the upload. Never fails.
 */
export async function convertMovToMp4(file: PickedFile) {
  if (!file.path) return false
  // Such a name was made from the type; the path has the real one.
  if (file.filename?.includes('quicktime')) file.filename = file.path.slice(file.path.lastIndexOf('/') + 1)
  if (whichPhone() !== 'ios' || !file.filename?.toLowerCase().endsWith('.mov')) return false
  try {
    const base = `${file.filename.slice(0, -'.mov'.length)}_${Date.now()}`
    const converted = await convertToMp4(pathOf(file.path), `${base}_${newTime()}`)
    if (!converted) return false
    // Parts are cut by the size, and the storage serves the file by its type.
    Object.assign(file, {path: converted.path, size: converted.size, filename: `${base}.mp4`, mime: 'video/mp4'})
    return true
  } catch (error) {
    console.log('mov转mp4失败', error)
    return false
  }
}
