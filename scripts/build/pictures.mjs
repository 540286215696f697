import sharp from 'sharp'

export const raw = true

/** An archive holds scripts only. With their sizes, like on phones, or `Image` would draw nothing where no style has one. */
export default async function inlinePicture(content) {
  const {format, width, height} = await sharp(content).metadata()
  const scale = Number(/@([\d.]+)x\.\w+$/.exec(this.resourcePath)?.[1] ?? 1)
  const uri = `data:image/${format};base64,${content.toString('base64')}`
  return `module.exports = ${JSON.stringify({uri, width: width / scale, height: height / scale})}`
}

export const pictures = {test: /\.(png|jpe?g|gif|webp)$/, type: 'javascript/auto', loader: import.meta.filename}
