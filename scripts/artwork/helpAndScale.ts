/*
 * Draws two pictures as SVG, a help button and a shop scale with fruit, and pairs each with the
 * path of its file. The list of pictures gives key, file and size; the key picks the drawing,
 * which is then called with that size.
 */
import {helpAndScalePictures} from '../../packages/common/assets/helpAndScalePictures'
import {box, disc, fall, type Picture, picture, slope, symbol, words} from './svg'

/**
 * The type asks for a drawing for every key of the list, so a picture added there without one
 * fails the type check.
 */
const drawings: Record<keyof typeof helpAndScalePictures, (width: number, height: number) => Picture> = {
  help: (width, height) =>
    picture(
      width,
      height,
      `<defs>${slope('ground', '#FFB65C', '#FF8000')}</defs>`,
      box(0, 0, width, height, 30, 'url(#ground)'),
      symbol('megaphone:fill', width / 2, height / 2, width * 0.6),
    ),
  // Only the outer size follows the arguments. The shapes have fixed places, so another size would
  // crop them or leave room.
  networkScale: (width, height) =>
    picture(
      width,
      height,
      `<defs>${fall('steel', '#E5EAF2', '#B8C2D1')}${fall('body', '#5B6678', '#39414F')}</defs>`,
      disc(240, 165, 160, '#E8F1FF'),
      symbol('orange:fill', 190, 128, 112, '#FF9A2E'),
      symbol('orange:fill', 282, 137, 92, '#FFB65C'),
      symbol('wifi-high:bold', 402, 92, 64, '#1A6AFF'),
      box(190, 190, 100, 24, 0, '#86909C'),
      box(60, 174, 360, 24, 12, 'url(#steel)'),
      ...[110, 330].map(x => box(x, 296, 40, 18, 6, '#272E3B')),
      box(76, 208, 328, 96, 20, 'url(#body)'),
      box(100, 230, 186, 52, 8, '#D6F5E3'),
      words('Ariva-S', 193, 267, 30, '#0B6B35'),
      disc(324, 256, 15, '#5C9AFF'),
      disc(366, 256, 15, '#C9CDD4'),
    ),
}

export const helpAndScaleDrawings = () =>
  Object.entries(helpAndScalePictures).map(([key, [file, width, height]]): [string, Picture] => [
    `packages/common/src/assets/${file}`,
    drawings[key as keyof typeof drawings](width, height),
  ])
