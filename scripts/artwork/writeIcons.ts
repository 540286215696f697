/*
 * Generates three modules of icon components and one module of the path constants they import.
 * Building a component's line also records its paths in a shared map, so the constants can be
 * written only after the three modules are built. A path that several icons use is stored once,
 * under a name derived from its drawing.
 */
import {writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {type IconDrawing, type IconPart, named, second, unnamed} from './icons'
import {onGrid, shape} from './shapes'

const note =
  '// Made by `npx tsx scripts/artwork`. To change a drawing, map its name anew in scripts/artwork/icons.ts.\n'

/**
 * Makes an identifier: text-align-left:bold becomes textAlignLeftBoldPath.
 */
const constName = (drawing: string) =>
  `${drawing.replace(/[^A-Za-z0-9]+(\w)/g, (_, letter: string) => letter.toUpperCase())}Path`

/**
 * A bare string counts as a single part in the default colour, with slot 0.
 */
export const partsOf = (drawing: IconDrawing): IconPart[] =>
  typeof drawing === 'string' ? [[drawing, '#1D2129', 0]] : drawing

/** Writes the paths, each once, and the icon components that draw them. */
export function writeIcons(folder: string) {
  const paths = new Map<string, string>()
  const use = (drawing: string) => {
    const name = constName(drawing)
    paths.set(name, onGrid(shape(drawing), 1024))
    return name
  }

  // Compares with undefined because slot 0 is valid and must be written out.
  const part = ([drawing, color, slot]: IconPart) =>
    `[${use(drawing)}, '${color}'${slot === undefined ? '' : `, ${slot}`}]`

  const module = (icons: Record<string, IconDrawing>) => {
    // Belongs to one module, unlike the paths, so that each module imports just the constants it
    // draws with.
    const used = new Set<string>()
    const lines = Object.entries(icons).map(([name, drawing]) => {
      for (const [path] of partsOf(drawing)) used.add(constName(path))
      const value = typeof drawing === 'string' ? use(drawing) : `[${drawing.map(part).join(', ')}]`
      return `export const ${name} = /* @__PURE__ */ icon(${value})`
    })
    return `${note}import {icon} from './icon'\nimport {${[...used].sort().join(', ')}} from './paths'\n\n${lines.join('\n')}\n`
  }

  writeFileSync(join(folder, 'named.ts'), module(named))
  writeFileSync(join(folder, 'unnamed.ts'), module(unnamed))
  writeFileSync(join(folder, 'second.ts'), module(second))
  // Sorted by name, so reordering icons leaves this file unchanged.
  const constants = [...paths].sort(([a], [b]) => (a < b ? -1 : 1)).map(([name, d]) => `export const ${name} = '${d}'`)
  writeFileSync(join(folder, 'paths.ts'), `${note}${constants.join('\n')}\n`)
}
