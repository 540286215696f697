/*
 * Does the phones' picking in a browser: it asks for permission where a phone would, gets files
 * from the camera screen or the file dialog, and turns them into records. Photos and films go
 * through mediaOf, which may make pictures smaller, while documents are passed on as they are. A
 * refused permission fails with a code of its own, so callers can tell it from a person who backs
 * out.
 */
import {whichPhone} from '../device'
import {holdFile} from '../file-system/held.web'
import {permissions} from '../permissions'
import {mayUseCamera} from '../permissions/camera'
import {Alert} from '../react-native/Alert.web'
import {shoot} from './camera.web'
import {chooseFiles} from './chooseFiles.web'
import {documentTypes} from './documentTypes'
import {mediaOf} from './media.web'
import {pickFailure, unknownType, usualMaxFiles} from './picked'
import type {Pickers} from './types'

const {images, video} = documentTypes

export const openCamera: Pickers['openCamera'] = async options => {
  if (!(await mayUseCamera())) throw pickFailure('E_NO_CAMERA_PERMISSION')
  // The phones' cameras, too, take a photo for "any".
  const films = options.mediaType === 'video'
  const files = await shoot(films).catch(error => {
    // NotFoundError is the browser's word for a missing camera, and only then is a file asked for
    // instead. Other failures, a cancelled shot among them, go on to the caller.
    if (error?.name !== 'NotFoundError') throw error
    return chooseFiles({types: [films ? video : images], reason: '这台电脑没有摄像头，可以选择一个文件代替拍摄。'})
  })
  return mediaOf([files].flat(), options)
}

export const openPicker: Pickers['openPicker'] = async options => {
  // Only the iPhone's album asks here. "limited" means that the person has shared some of the
  // pictures, which is enough to pick from.
  if (whichPhone() === 'ios') {
    const [state] = await permissions.request('ios.permission.PHOTO_LIBRARY')
    if (state !== 'granted' && state !== 'limited') throw pickFailure('E_NO_LIBRARY_PERMISSION')
  }
  const {mediaType, multiple} = options
  // A missing limit or 0 becomes 5. With 7 files chosen, the splice below then takes 2 out of the
  // list, leaves 5 and brings up the message; a negative limit cuts nothing.
  const maxFiles = options.maxFiles || usualMaxFiles
  const types = mediaType === 'photo' ? [images] : mediaType === 'video' ? [video] : [images, video]
  const files = await chooseFiles({types, multiple})
  // An album stops the person at the limit; a file dialog can't.
  if (maxFiles > 0 && files.splice(maxFiles).length) Alert.alert(`最多选择${maxFiles}个文件`, '多出的文件没有选入')
  return mediaOf(files, options)
}

export const pickDocuments: Pickers['pickDocuments'] = async ({types = [], multiple}) =>
  (await chooseFiles({types, multiple})).map(file => ({
    uri: holdFile(file, file.name),
    name: file.name,
    type: file.type || unknownType,
    size: file.size,
  }))
