/*
 * Draws the watermark on a canvas as large as the photo, encodes that as JPEG and holds the result
 * as a file, whose path it returns.
 */
import {pathOf} from '../file-system/address'
import {fileAt, holdFile} from '../file-system/held.web'
import type {DrawWatermark} from './types'

export type {PhotoSize, Watermark} from './types'

export const drawWatermark: DrawWatermark = async (address, markFor) => {
  const photo = await createImageBitmap(await fileAt(address))
  try {
    const {text, left, top, fontSize, color, shadow, quality} = markFor(photo)
    const canvas = new OffscreenCanvas(photo.width, photo.height)
    const pen = canvas.getContext('2d')
    if (!pen) throw new Error('No canvas')
    // JPEG would turn what is transparent black.
    pen.fillStyle = 'white'
    pen.fillRect(0, 0, photo.width, photo.height)
    pen.drawImage(photo, 0, 0)
    pen.font = `${fontSize}px system-ui, sans-serif`
    pen.textBaseline = 'top'
    pen.fillStyle = color
    // Set only after the photo is drawn, or the photo would cast a shadow too.
    pen.shadowColor = shadow.color
    pen.shadowBlur = shadow.radius
    pen.shadowOffsetX = shadow.dx
    pen.shadowOffsetY = shadow.dy
    // `fillText` breaks no lines. At font size 40 the rows begin at `top`, `top` + 52 and `top` +
    // 104.
    for (const [row, line] of text.split('\n').entries()) pen.fillText(line, left, top + row * fontSize * 1.3)
    // The canvas counts quality from 0 to 1, so 90 becomes 0.9.
    const marked = await canvas.convertToBlob({type: 'image/jpeg', quality: quality / 100})
    return pathOf(holdFile(marked, 'marked.jpg'))
  } finally {
    // Frees the bitmap's memory, also when `markFor` or the encoding throws.
    photo.close()
  }
}
