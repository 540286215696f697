import {existsSync, readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import {dirname, join} from 'node:path'
import svgpath from 'svgpath'
import {ownShapes} from './ownShapes'

const assets = join(dirname(createRequire(import.meta.url).resolve('@phosphor-icons/core')), '../assets')

/** The grid that the icon package draws on. */
export const grid = 256

function outline(name: string, weight = 'regular'): string {
  const own = ownShapes[name]
  if (own) return own.startsWith('M') ? own : shape(own)
  const file = join(assets, weight, weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`)
  if (!existsSync(file)) throw new Error(`No drawing "${name}" of weight "${weight}"`)
  const paths = [...readFileSync(file, 'utf8').matchAll(/<path d="([^"]+)"/g)].map(match => match[1])
  if (!paths.length) throw new Error(`No path in ${file}`)
  return paths.join('')
}

const part = /^([\w-]+)(?::(\w+))?(?:\*([\d.]+))?(?:\^(-?\d+))?(?:@(-?[\d.]+),(-?[\d.]+))?$/

/**
 * The path of a drawing on the 256 grid. A drawing is a name of the icon package or of `ownShapes`, then, each if
 * needed, `:weight`, `*scale`, `^degrees` and `@x,y` (a shift); `+` lays drawings over each other.
 */
export function shape(drawing: string): string {
  return drawing
    .split('+')
    .map(text => {
      const match = part.exec(text)
      if (!match) throw new Error(`Unreadable drawing "${text}"`)
      const [, name, weight, scale = '1', degrees = '0', x = '0', y = '0'] = match
      const half = grid / 2
      return svgpath(outline(name, weight))
        .translate(-half, -half)
        .scale(Number(scale))
        .rotate(Number(degrees))
        .translate(half + Number(x), half + Number(y))
        .toString()
    })
    .join('')
}

/** The same path on another grid, written as short as that grid allows. */
export function onGrid(path: string, size: number, digits = 0): string {
  return svgpath(path)
    .scale(size / grid)
    .rel()
    .round(digits)
    .toString()
}
