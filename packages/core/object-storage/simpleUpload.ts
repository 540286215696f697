import type {Given} from '@tamo/theme/entries'
import {showToast} from '@tamo/theme/floating'
import type {PickedFile, UploadConfig, UploadedFile} from '../uploads/types'
import {openTarget} from './target'
import {getUuidFileName} from './texts'

/** The object is stored all the same, so the caller gets its address. */
function unregistered(url: string, name: string): UploadedFile {
  const id = Date.now()
  return {id, url, name, suffix_type: 'jpeg', ref_img: '', ref_id: id, uuid: id, ref_sub_type: 'jpeg'}
}

/** Stores a file with one request and registers it. Gives nothing for a file without an address. */
export async function simpleUpload(
  file: Given<PickedFile>,
  request?: Given<UploadConfig> | null,
): Promise<UploadedFile | undefined> {
  const path = file.path || file.uri
  if (!path) return
  const mime = file.mime || file.type
  const name = getUuidFileName(file.filename, path)
  const {address: url, send, register} = await openTarget('smsImage', name)
  try {
    const {status} = await send({method: 'PUT', type: mime || 'application/octet-stream', body: {path}})
    if (status < 200 || status > 299) {
      showToast('上传失败')
      throw new Error(`Upload failed with status ${status}`)
    }
    return (await register({url, name: file.filename, mime, request})) ?? unregistered(url, name)
  } catch (error) {
    console.log('simpleUpload:', String(error))
    throw error
  }
}
