import {errorCodes, isKnownType, keepLocalCopy, types as ownTypes, pick} from '@react-native-documents/picker'
import BlobUtil from 'react-native-blob-util'
import CropPicker, {type ImageOrVideo, type Options} from 'react-native-image-crop-picker'
import {whichPhone} from '../device'
import {pathOf} from '../file-system/address'
import {systemWindows} from '../system-windows'
import {documentTypes} from './documentTypes'
import {cancelled, nameFor, unknownType, usualMaxFiles} from './picked'
import type {PickedMedia, Pickers, PickOptions} from './types'

/** Android's album refuses to open for more. */
const mostOnAndroid = 100

function settings(options: PickOptions) {
  // Without one, Android would keep the limit of the pick before.
  const maxFiles = options.maxFiles || usualMaxFiles
  const limit = whichPhone() === 'android' ? Math.min(maxFiles, mostOnAndroid) : maxFiles
  // The native side fails on a member that is there without a value.
  return Object.fromEntries(
    Object.entries({loadingLabelText: '正在处理...', ...options, maxFiles: limit}).filter(([, value]) => value != null),
  ) as Options
}

const records = (picked: ImageOrVideo | ImageOrVideo[]): PickedMedia[] =>
  [picked].flat().map(file => ({
    path: file.path,
    mime: file.mime,
    size: file.size,
    filename: file.filename ? nameFor(file.mime, file.filename) : undefined,
    data: ('data' in file && file.data) || undefined,
  }))

async function shoot(options: PickOptions) {
  if (!options.cropping || whichPhone() === 'android') return CropPicker.openCamera(settings(options))
  // An iPhone says nothing of who leaves the camera's own cropper. The other one gets the shot as it is, and opens only
  // once the camera has gone.
  const whole = {compressImageMaxWidth: undefined, compressImageMaxHeight: undefined, compressImageQuality: 1}
  const uncropped = {...options, ...whole, cropping: false, includeBase64: false, waitAnimationEnd: true}
  const shot = await CropPicker.openCamera(settings(uncropped))
  if (!shot.mime.startsWith('image/')) return shot
  return CropPicker.openCropper({...settings(options), mediaType: 'photo', path: shot.path})
}

export const openCamera: Pickers['openCamera'] = async options =>
  records(await systemWindows.open(() => shoot({...options, multiple: false}), 'gone'))

export const openPicker: Pickers['openPicker'] = async options =>
  records(await systemWindows.open(() => CropPicker.openPicker(settings(options)), 'gone'))

function ownFilter(type: string) {
  const name = Object.entries(documentTypes).find(([, mime]) => mime === type)?.[0]
  if (name) return ownTypes[name as keyof typeof documentTypes]
  if (whichPhone() === 'android' || !type.includes('/')) return type
  // An iPhone would grey out the files of a type that it doesn't know.
  return isKnownType({kind: 'mimeType', value: type}).UTType ?? ownTypes.allFiles
}

export const pickDocuments: Pickers['pickDocuments'] = async ({types, multiple = false}) => {
  const type = types?.length ? types.flatMap(ownFilter) : undefined
  const choice = systemWindows.open(() => pick({type, allowMultiSelection: multiple}), 'leaving')
  const picked = await choice.catch(error => {
    throw [errorCodes.OPERATION_CANCELED, errorCodes.IN_PROGRESS].includes(error?.code) ? cancelled() : error
  })
  return Promise.all(
    picked.map(async ({uri, name: given, type, size}) => {
      const name = given ?? String(Date.now())
      // Android's "content://" address tells no name and can't be cut into parts. Each copy gets a folder of its own.
      const [copy] = await keepLocalCopy({files: [{uri, fileName: name}], destination: 'cachesDirectory'})
      const file = {uri, name, type: type ?? unknownType, size: size ?? 0}
      // Left where it is, it is sent or fails on its own, and the others of the pick go on.
      if (copy.status === 'error') return file
      const local = decodeURIComponent(copy.localUri)
      // A cloud's folder may tell no size, and the file would pass every limit.
      return {...file, uri: local, size: size ?? Number((await BlobUtil.fs.stat(pathOf(local))).size)}
    }),
  )
}
