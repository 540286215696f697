/*
 * Opens the phone's album or document picker and brings what comes back into one shape that can be
 * uploaded. `pickImages` and `pickDocuments` do the picking and set no limit on size;
 * `pickFewImages` and `pickFewDocuments` build on them and refuse too many or too large files with
 * a toast. Pictures of a wrong type are rejected without a toast, with the text as the reason.
 */
import {isImage, officeTypes, suffixOfType} from '@tamo/core/file-kinds'
import {openAlbum} from '@tamo/core/media/openAlbum'
import type {PickedFile} from '@tamo/core/uploads/types'
import {whichPhone} from '@tamo/phone/device'
import {isCancelled, pickers} from '@tamo/phone/pickers'
import {showToast} from '@tamo/theme/floating'
import type {ChatFile} from './upload'

/**
 * Only the iPhone's album is told this number; the document picker is not, so the count is checked
 * again after the pick.
 */
const mostFiles = 9
const largest = 200 * 1024 * 1024
const tooLarge = '不得大于200MB'

/**
 * Drops missing filters: `undefined, 'image/png'` becomes `['image/png']`.
 */
const filters = (...wanted: (string | undefined)[]) => wanted.flatMap(filter => filter ?? [])

function recordOf(picked: PickedFile): PickedFile & ChatFile {
  const path = picked.path || picked.uri || ''
  // An iPhone's album knows no name for some pictures.
  const name = picked.name || picked.filename || path.slice(path.lastIndexOf('/') + 1)
  // The spread comes first so that the values worked out here win. A missing size counts as 0 and
  // so passes the size limit.
  return {...picked, path, name, type: picked.mime || picked.type, size: picked.size ?? 0}
}

export async function pickImages() {
  const picked: PickedFile[] =
    whichPhone() === 'ios'
      ? await openAlbum({
          multiple: true,
          mediaType: 'photo',
          includeBase64: true,
          cropping: false,
          maxFiles: mostFiles,
          forceJpg: true,
          compressImageMaxWidth: 1000,
          compressImageQuality: 0.7,
        })
      : await pickers.pickDocuments({multiple: true, types: filters(pickers.documentTypes.images)})
  const files = picked.map(recordOf)
  // One wrong or missing type rejects the whole pick, while an empty pick passes.
  if (files.every(({type}) => isImage(suffixOfType(type ?? '')))) return files
  return Promise.reject('请选择 .jpg、.jpeg、.png、.bmp、.gif 或 .webp 格式的图片')
}

export async function pickDocuments() {
  const video = whichPhone() === 'ios' ? pickers.documentTypes.video : 'video/mp4'
  const types = filters(video, 'image/png', 'image/jpeg', ...Object.values(officeTypes), 'application/pdf')
  // A cancelled pick becomes an empty list and then `undefined` below; other failures go on to the
  // caller.
  const picked = await pickers.pickDocuments({multiple: true, types}).catch(failure => {
    if (isCancelled(failure)) return []
    throw failure
  })
  return picked.length ? picked.map(recordOf) : undefined
}

function refuse(text: string, reason?: string) {
  showToast(text, {blocking: true})
  return Promise.reject(reason)
}

export async function pickFewImages() {
  const files = await pickImages()
  // The count comes before the size, so a pick that breaks both limits shows one toast.
  if (files.length > mostFiles) return refuse('最多可选择9张图片')
  return files.some(({size}) => size > largest) ? refuse(tooLarge, tooLarge) : files
}

export async function pickFewDocuments() {
  const files = await pickDocuments()
  if (files && files.length > mostFiles) return refuse('最多可选择9个文件')
  // `undefined` from an empty pick passes through both checks unchanged.
  return files?.some(({size}) => size > largest) ? refuse(tooLarge) : files
}
