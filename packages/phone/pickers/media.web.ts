import {holdFile} from '../file-system/held.web'
import {nameFor, unknownType} from './picked'
import type {PickedMedia, PickOptions} from './types'

/** As on phones, whatever is made smaller becomes a JPEG. */
async function compressed(file: File, {compressImageMaxWidth, compressImageQuality = 1, forceJpg}: PickOptions) {
  if (file.type === 'image/gif' && !forceJpg) return file
  // What the browser can't read, such as HEIC, goes on as it is.
  const picture = await createImageBitmap(file).catch(() => undefined)
  if (!picture) return file
  try {
    const scale = Math.min(1, (compressImageMaxWidth || picture.width) / picture.width)
    if (scale === 1 && compressImageQuality >= 1 && (!forceJpg || file.type === 'image/jpeg')) return file
    const [width, height] = [picture.width, picture.height].map(side => Math.max(1, Math.round(side * scale)))
    const canvas = new OffscreenCanvas(width, height)
    const pen = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D
    // A JPEG would show black where the picture is transparent.
    Object.assign(pen, {fillStyle: '#fff', imageSmoothingQuality: 'high'})
    pen.fillRect(0, 0, width, height)
    pen.drawImage(picture, 0, 0, width, height)
    const jpeg = await canvas.convertToBlob({type: 'image/jpeg', quality: compressImageQuality})
    return new File([jpeg], nameFor(jpeg.type, file.name), {type: jpeg.type})
  } finally {
    picture.close()
  }
}

const base64Of = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ''))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })

/** Only pictures are read, one after the other: each takes much memory while it is unpacked. */
export async function mediaOf(files: File[], options: PickOptions) {
  const records: PickedMedia[] = []
  for (const picked of files) {
    const isPicture = picked.type.startsWith('image/')
    const file = isPicture ? await compressed(picked, options) : picked
    records.push({
      path: holdFile(file, file.name),
      mime: file.type || unknownType,
      size: file.size,
      filename: file.name,
      ...(isPicture && options.includeBase64 && {data: await base64Of(file)}),
    })
  }
  return records
}
