/*
 * Stores a video in object storage piece by piece: it asks for an upload id, sends the parts
 * through a few parallel workers, has the storage join them, and then registers the address. The
 * steps share one target, which signs the requests and renews credentials. Opening the target is
 * kept apart from filling it, so that callers can treat a failure of the first differently from
 * one of the second.
 */
import {sizeOf} from '@tamo/phone/transfer'
import type {Given} from '@tamo/theme/entries'
import type {PickedFile, UploadConfig, UploadedFile} from '../uploads/types'
import {openTarget, type Target} from './target'
import {getUuidFileName, getXmlContent} from './texts'

const PART_SIZE = 5_242_880
const AT_ONCE = 5
const TRIES = 3
const VIDEO = 'video/mp4'

type Upload = {target: Target; uploadId: string; path: string; size: number}
type Part = {partNumber: number; etag: string}

async function initiateMultipartUpload({send}: Target) {
  try {
    return getXmlContent((await send({method: 'POST', type: VIDEO, query: '?uploads'})).text, 'UploadId')
  } catch (error) {
    console.log('Error initiating multipart upload:', String(error))
    throw error
  }
}

async function uploadPart({target, uploadId, path, size}: Upload, partNumber: number): Promise<Part> {
  // Part numbers start at 1 and the end is exclusive. For 12,000,000 bytes, part 3 runs from
  // 10,485,760 to 12,000,000 instead of a full part size.
  const range = {start: (partNumber - 1) * PART_SIZE, end: Math.min(partNumber * PART_SIZE, size)}
  const query = `?partNumber=${partNumber}&uploadId=${uploadId}`
  const {status, headers} = await target.send({method: 'PUT', type: VIDEO, query, body: {path, range}})
  // The etag is needed to list the part at completion, so a reply without one counts as a failure.
  if (status > 299 || !headers.etag) throw new Error(`Part ${partNumber} failed with status ${status}`)
  return {partNumber, etag: headers.etag}
}

async function tryPart(upload: Upload, partNumber: number) {
  // The loop has no condition of its own: it ends with a stored part or with the error of the
  // third try.
  for (let tried = 1; ; tried++) {
    try {
      return await uploadPart(upload, partNumber)
    } catch (error) {
      console.log(`分片${partNumber}上传失败，${tried < TRIES ? `重试第${tried}次` : `已重试${tried}次`}`)
      if (tried === TRIES) throw error
    }
  }
}

/** In ascending order, however they end. */
async function uploadParts(upload: Upload) {
  const count = Math.ceil(upload.size / PART_SIZE)
  const parts: Part[] = []
  let started = 0
  async function work() {
    while (started < count) {
      // Nothing is awaited between the check and this increment, so two workers can't take the
      // same part. Storing by index keeps the list ascending even when part 3 ends before part 1.
      const index = started++
      parts[index] = await tryPart(upload, index + 1).catch(error => {
        // The upload is lost: no further part starts.
        started = count
        throw error
      })
    }
  }
  // With fewer parts than workers, the surplus ones find nothing to do and end at once.
  await Promise.all(Array.from({length: AT_ONCE}, work))
  return parts
}

async function completeMultipartUpload({target, uploadId}: Upload, parts: Part[]) {
  const list = parts.map(
    ({partNumber, etag}) => `<Part><PartNumber>${partNumber}</PartNumber><ETag>${etag}</ETag></Part>`,
  )
  const body = `\n    <CompleteMultipartUpload>\n      ${list.join('')}\n    </CompleteMultipartUpload>\n  `
  try {
    const {text} = await target.send({method: 'POST', type: 'application/xml', query: `?uploadId=${uploadId}`, body})
    return getXmlContent(text, 'Location')
  } catch (error) {
    console.log('上传合并失败:', String(error))
    throw error
  }
}

/** Opens the place of a video, and gives what then fills it. */
async function open({path, filename: name, mime}: Given<PickedFile>, request?: Given<UploadConfig> | null) {
  if (!path) return
  const target = await openTarget('smsVideo', getUuidFileName(name, path))
  return async (): Promise<UploadedFile | undefined> => {
    // Not the record's size: that of a converted video may be its original's.
    const size = await sizeOf(path)
    const uploadId = await initiateMultipartUpload(target)
    // Neither the initiation nor the completion checks the status; a reply without the wanted
    // element ends the upload here or before the registration.
    if (!uploadId) return
    const upload = {target, uploadId, path, size}
    const url = await completeMultipartUpload(upload, await uploadParts(upload))
    if (!url) return
    return (await target.register({url, name, mime, request})) ?? {url, key: target.key}
  }
}

/** Stores a video in parts and registers it. Fails only for want of credentials; any later failure gives nothing. */
export async function multipartUpload(file: Given<PickedFile>, request?: Given<UploadConfig> | null) {
  // Outside the try, so that a failure to get credentials reaches the caller.
  const fill = await open(file, request)
  try {
    return await fill?.()
  } catch (error) {
    console.log('multipartUpload:', String(error))
  }
}

/** The same for whoever tells the person: the later failures come through, too. */
export const storeVideo = async (file: PickedFile, request?: UploadConfig) => (await open(file, request))?.()
