import {suffixes, suffixOfType} from '@tamo/core/file-kinds'
import {newTime} from '@tamo/core/media/newName'
import {openAlbum} from '@tamo/core/media/openAlbum'
import {TAMOUpload} from '@tamo/core/uploads'
import {uploadToast} from '@tamo/core/uploads/uploadToast'
import {whichPhone} from '@tamo/phone/device'
import type {PickedMedia, PickOptions} from '@tamo/phone/pickers'

export type Kind = 'photo' | 'video'

const MAX_SIZE = 100 * 1024 * 1024
const TOO_LARGE = '最大上传支持100MB文件'

const options: Record<Kind, PickOptions> = {
  photo: {
    mediaType: 'photo',
    multiple: true,
    includeBase64: true,
    cropping: false,
    compressImageMaxWidth: 1000,
    compressImageQuality: 0.7,
  },
  video: {mediaType: 'video'},
}

function refuse(text: string): never {
  uploadToast(text)
  throw new Error(text)
}

/** Nothing when the person backs out or the picker fails. */
export const pick = (kind: Kind) => openAlbum(options[kind]).catch(() => [])

/** The address of the stored file. When it fails, the person has been told why. */
export async function store(file: PickedMedia, kind: Kind) {
  const suffix = kind === 'video' ? '.mp4' : suffixOfType(file.mime ?? '')
  const tooLarge = file.size > MAX_SIZE
  if (kind === 'photo' && !suffixes.photo.includes(suffix)) refuse('请选择 .jpg、.jpeg、.png 或 .bmp 格式的图片')
  if (kind === 'video' && tooLarge) refuse(TOO_LARGE)
  // The pictures of one pick start in the same millisecond, and would all have one name.
  const time = newTime()
  const url = await TAMOUpload.uploadImage({...file, filename: `${time}${suffix}`}, time).catch(reason => {
    // The client shows a refusal only on Android, and only one that has words.
    if (typeof reason === 'string' && (!reason || whichPhone() === 'ios')) uploadToast(reason || '上传失败')
    throw reason
  })
  return tooLarge ? refuse(TOO_LARGE) : url
}
