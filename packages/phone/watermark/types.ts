export type PhotoSize = {width: number; height: number}

/** Lengths are pixels of the photo. */
export type Watermark = {
  text: string
  left: number
  top: number
  fontSize: number
  color: string
  shadow: {color: string; radius: number; dx: number; dy: number}
  /** Of the JPEG file, up to 100. */
  quality: number
}

/** Writes a marked JPEG copy of a photo, at its own size, and gives its path without "file://". */
export type DrawWatermark = (address: string, markFor: (size: PhotoSize) => Watermark) => Promise<string>
