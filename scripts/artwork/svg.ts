import svgpath from 'svgpath'
import {grid, shape} from './shapes'

export interface Picture {
  width: number
  height: number
  svg: string
}

export const picture = (width: number, height: number, ...parts: string[]): Picture => ({
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`,
})

/** A drawing of the icon package, `size` wide, around a middle point. */
export function symbol(drawing: string, x: number, y: number, size: number, fill = '#FFFFFF', more = '') {
  const path = svgpath(shape(drawing))
    .scale(size / grid)
    .translate(x - size / 2, y - size / 2)
    .round(2)
  return `<path fill="${fill}" ${more} d="${path}"/>`
}

/** A gradient from the upper left to the lower right, to be used as `url(#id)`. */
export const slope = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

export const fall = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`

export const disc = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`

/** A title; the machine that draws it needs the font. */
export const words = (text: string, x: number, y: number, size: number, fill = '#FFFFFF') =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-weight="700" font-size="${size}" letter-spacing="${size * 0.08}" text-anchor="middle" fill="${fill}">${text}</text>`
