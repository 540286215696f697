import {
  allowsSuffix,
  getUrlMineType,
  isImageByUrl,
  suffixes,
  suffixOfType,
  videoSuffix,
  withSuffix,
} from '@tamo/core/file-kinds'
import {addWatermark} from '@tamo/core/media'
import type {PickedFile, UploadConfig} from '@tamo/core/uploads'

export const MIB = 1048576

export const typeOf = (file: PickedFile) => file.mime || file.type || ''

/** A file without a name is called by the time. */
export const nameOf = (file: PickedFile) =>
  file.name || file.filename || `${Date.now()}.${typeOf(file).split('/')[1] || 'jpg'}`

/** Pickers convert pictures and films and leave them their names, so the type knows better. That of others says little. */
export function suffixOf(file: PickedFile) {
  const type = typeOf(file)
  const byType = suffixOfType(type)
  const known = /^(image|video)\//.test(type) && allowsSuffix([...suffixes.image, ...videoSuffix], byType)
  if (known) return byType === '.quicktime' ? '.mov' : byType
  return getUrlMineType(withSuffix(nameOf(file), type))
}

export type Limits = {
  /** None: any. */
  suffix?: string[]
  /** In MiB. */
  maxSize: number
  unit: 'M' | 'MB'
}

/** Why a file is not taken, in the person's words. */
export function refusalOf(file: PickedFile, {suffix, maxSize, unit}: Limits) {
  const type = typeOf(file)
  const found = type.startsWith('application') ? [suffixOf(file)] : [suffixOf(file), suffixOfType(type)]
  if (suffix?.length && !found.some(one => allowsSuffix(suffix, one))) return `请上传 ${suffix.join('、')} 格式的文件`
  if ((file.size ?? 0) > maxSize * MIB) return `最大上传支持${maxSize}${unit}文件`
}

export const isForObjectStorage = ({uploadUrl}: UploadConfig) =>
  typeof uploadUrl === 'string' && uploadUrl.startsWith('/sms')

/** The address of what is sent: of a marked copy, where the request wants its photos marked. */
export const markedAsAsked = async (address: string | undefined, {watermark, store_name}: UploadConfig) =>
  address && watermark && store_name && isImageByUrl(address) ? addWatermark(address, {store_name}) : address
