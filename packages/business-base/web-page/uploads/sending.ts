/*
 * Carries out the uploads of one page request and reports them to the page as messages. `media`
 * and `document` check the limits, then `announced` sends the start, runs the store function and
 * sends the result. The session is noted when `uploadsFor` is called; after another sign-in no new
 * upload is started through `announced`, and a failure is not shown.
 */
import {allowsSuffix} from '@tamo/core/file-kinds'
import {convertMovToMp4} from '@tamo/core/media'
import {simpleUpload} from '@tamo/core/object-storage'
import {storeVideo} from '@tamo/core/object-storage/multipartUpload'
import {tellOnce} from '@tamo/core/requests'
import {signInNumber} from '@tamo/core/session'
import {NewTamoUpload, type PickedFile, type UploadConfig, type UploadedFile} from '@tamo/core/uploads'
import {UPLOAD_FAILED} from '@tamo/core/uploads/postForm'
import {whichPhone} from '@tamo/phone/device'
import {fileSystem} from '@tamo/phone/file-system'
import {pathOf} from '@tamo/phone/file-system/address'
import {showToast} from '@tamo/theme/floating'
import {TamoUploadKit} from '../../upload-kit'
import {isForObjectStorage, MIB, markedAsAsked, nameOf, typeOf} from '../../upload-kit/rules'
import type {SendMessageToH5} from '../types'
import {requestIn} from './requestIn'

const refuse = (text: string) => showToast(text, {position: 'top'})

/**
 * A size equal to the limit fits, an unknown size counts as 0, and without `maxSize` there is no
 * limit. Both figures are rounded up: 6000000 against 5242880 reads 6M and 5M.
 */
function fits({size = 0}: PickedFile, {maxSize}: UploadConfig) {
  if (!maxSize || size <= maxSize) return true
  refuse(`当前文件大小${Math.ceil(size / MIB)}M超过限制(${Math.ceil(maxSize / MIB)}M)，请重新选择`)
  return false
}

async function storeMedia(file: PickedFile, request: UploadConfig) {
  if (!isForObjectStorage(request)) return NewTamoUpload.uploadImage(file, Date.now(), request)
  if (!typeOf(file).includes('video')) return simpleUpload(file, request)
  // Changes `file` in place, so after a conversion `file.path` names the mp4. That copy is deleted
  // whether or not storing worked; without a conversion the path is still that of the picked film,
  // which must stay.
  const converted = await convertMovToMp4(file)
  try {
    return await storeVideo(file, request)
  } finally {
    if (converted && file.path) {
      console.log('删除转换后的mp4')
      fileSystem.remove(pathOf(file.path)).catch(error => console.warn('the copy stays', error))
    }
  }
}

const storeDocument = (file: PickedFile, request: UploadConfig) =>
  isForObjectStorage(request) ? simpleUpload(file, request) : NewTamoUpload.uploadFile(file, 'file', request)

/** The uploads of one request. Their messages repeat its `fields` as they came, whatever the page asks meanwhile. */
export function uploadsFor(fields: Record<string, unknown>, send: SendMessageToH5) {
  const request = requestIn(fields)
  const signIn = signInNumber()

  /** The clients keep quiet about many a failure, and a page need not show one. */
  function failed(error?: unknown) {
    console.log('上传错误:', error)
    if (signIn !== signInNumber()) return
    if (!error || typeof error !== 'string') tellOnce(error, UPLOAD_FAILED)
    // A refusal in the service's words, which Android has shown.
    else if (whichPhone() === 'ios') showToast(error)
  }

  /** The page hears of the end, too, when the upload fails: the result then has no `url`. */
  async function announced(
    result: string,
    file: PickedFile,
    store: () => Promise<UploadedFile | undefined>,
    more = {},
  ) {
    // What one person picked is not sent in the name of the next.
    if (signIn !== signInNumber()) return
    // Taken before storing, because a conversion changes the name and size in `file`.
    const facts = {name: file.filename, size: file.size}
    send('uploadFileStart', {...fields, ...facts, type: typeOf(file), ...more})
    // An empty answer and a rejection both go through `failed` and leave `stored` undefined, so
    // the result is sent either way.
    const stored = await store().then(record => record ?? failed(), failed)
    // Later spreads win: the page's fields cover what the server gave, and the picked file's name
    // and size cover both. A server's `id` of 1 gives way to the page's own `id`.
    send(result, {...(stored ?? {}), ...fields, ...facts})
  }

  return {
    request,

    async media(picked: PickedFile, result: 'uploadResult' | 'uploadFileResult') {
      if (!fits(picked, request)) return
      // A copy, so that a conversion doesn't change the caller's object.
      const file = {...picked, filename: nameOf(picked), path: await markedAsAsked(picked.path, request)}
      await announced(result, file, () => storeMedia(file, request))
    },

    async document({suffix = '', ...picked}: PickedFile & {suffix?: string}) {
      const allowed = request.suffix
      if (allowed?.length && !allowsSuffix(allowed, suffix)) return refuse(`请选择${allowed.join('、')}文件`)
      if (!fits(picked, request)) return
      const file = {...picked, uri: await markedAsAsked(picked.uri, request)}
      await announced('uploadFileResult', file, () => storeDocument(file, request), {suffix})
    },

    async camera() {
      // Only the first picture is reported, and without one the page gets no message.
      const [stored] = (await new TamoUploadKit().uploadImagesByCamera({...request, url: request.uploadUrl})) ?? []
      if (stored) send('uploadResult', {...stored, ...fields})
    },

    list: (files: UploadedFile[]) => send('uploadResultList', {files, ...fields}),
  }
}
