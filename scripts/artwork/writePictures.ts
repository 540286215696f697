/*
 * Gathers drawings from several sources into one map from path to SVG, then renders each entry to
 * a PNG file under the given folder. The SVGs are complete before the first file is written, so a
 * picture without a motif stops the run with nothing written.
 */
import {mkdirSync} from 'node:fs'
import {dirname, join} from 'node:path'
import sharp from 'sharp'
import {icons, images} from '../../packages/common/assets/pictures'
import {activityBanner} from './activityBanner'
import {helpAndScaleDrawings} from './helpAndScale'
import {moduleDrawings} from './modules'
import {type Motif, motifs, others} from './motifs'
import {scenes} from './scenes'
import {picture, symbol} from './svg'
import {tile} from './tile'
import {viewerDrawings} from './viewers'

/**
 * The form of the motif decides: an array is a tile, an object with a scene calls that scene, and
 * anything else is a plain symbol.
 */
function draw(motif: Motif, width: number, height: number) {
  if (Array.isArray(motif)) return tile(motif, width, height)
  if ('scene' in motif) return scenes[motif.scene](width, height)
  const {color = '#4E5969'} = motif
  // The shorter side limits the symbol: 300 by 200 gives one of 200 in the middle.
  return picture(width, height, symbol(motif.symbol, width / 2, height / 2, Math.min(width, height), color))
}

/** Draws the pictures into a folder as a server publishes it, and gives back their paths in it. */
export async function writePictures(folder: string): Promise<string[]> {
  const listed = [...Object.values(images), ...Object.values(icons)].map(([file, width, height]) => {
    if (!motifs[file]) throw new Error(`No motif for the picture "${file}"`)
    return [`packages/common/src/assets/${file}`, draw(motifs[file], width, height)] as const
  })
  const direct = Object.entries(others).map(([path, args]) => [path, draw(...args)] as const)

  // Later sources win: setting a path again replaces its drawing, so each file is written once.
  const pictures = new Map([...listed, ...direct, activityBanner()])
  for (const [path, drawn] of helpAndScaleDrawings()) pictures.set(path, drawn)
  for (const [path, drawn] of moduleDrawings()) pictures.set(path, drawn)
  for (const [path, drawn] of viewerDrawings()) pictures.set(path, drawn)
  for (const [path, {svg}] of pictures) {
    const file = join(folder, `${path}.png`)
    mkdirSync(dirname(file), {recursive: true})
    await sharp(Buffer.from(svg)).png({compressionLevel: 9, adaptiveFiltering: true}).toFile(file)
  }
  // These paths lack the .png that the files have.
  return [...pictures.keys()]
}
