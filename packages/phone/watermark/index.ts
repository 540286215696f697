/*
 * Has the native marker library write text on a photo and gives the path of the resulting JPEG.
 * The photo's size is read first, because `markFor` needs it to work out the text's place and font
 * size.
 */
import {fileUrl, pathOf} from '../file-system/address'
import type {DrawWatermark} from './types'

export type {PhotoSize, Watermark} from './types'

export const drawWatermark: DrawWatermark = async (address, markFor) => {
  // Loaded only once a photo is to be marked.
  const {default: Marker, ImageFormat} = await import('react-native-image-marker')
  const src = fileUrl(address)
  const {width, height} = await Marker.getImageInfo(src)
  const {text, left, top, fontSize, color, shadow, quality} = markFor({width, height})
  const {uri} = await Marker.markText({
    backgroundImage: {src, scale: 1},
    watermarkTexts: [{text, position: {X: left, Y: top}, style: {color, fontSize, shadowStyle: shadow}}],
    // The library shrinks larger photos to 2048 unless told.
    maxSize: Math.max(width, height),
    saveFormat: ImageFormat.jpg,
    quality,
  })
  return pathOf(uri)
}
