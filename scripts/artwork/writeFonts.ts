/*
 * Turns each glyph table into a TrueType font, by way of an SVG font held in memory, and into a
 * TypeScript module with the code points and labels. Both come from the same table in one pass, so
 * a character the module names is one the font has.
 */
import {writeFileSync} from 'node:fs'
import {join} from 'node:path'
import svg2ttf from 'svg2ttf'
import svgpath from 'svgpath'
import {type GlyphTable, iconfont, iconfontNew} from './glyphs'
import {grid, shape} from './shapes'

const em = 1024
/**
 * Of the 1024 units, 896 lie above the baseline, which leaves a descent of -128.
 */
const ascent = 896

/** The package leaves a wide margin round its drawings; characters are to fill their line. */
const zoom = 1.14

const note =
  '// Made by `npx tsx scripts/artwork`. Names, code points and drawings stand in scripts/artwork/glyphs.ts.\n'

function outline(drawing: string) {
  // Centring on the origin first lets the zoom grow a drawing evenly to all sides. The vertical
  // scale is negative because y points up in a font and down in an SVG. The middle then lands at
  // 512, 384, halfway between ascent and descent.
  const scale = (em / grid) * zoom
  return svgpath(shape(drawing))
    .translate(-grid / 2, -grid / 2)
    .scale(scale, -scale)
    .translate(em / 2, ascent - em / 2)
    .round(1)
    .toString()
}

function ttf(family: string, table: GlyphTable) {
  const glyphs = Object.entries(table)
    .sort(([, a], [, b]) => Number.parseInt(a[0], 16) - Number.parseInt(b[0], 16))
    .map(([name, [code, , drawing]]) => `<glyph glyph-name="${name}" unicode="&#x${code};" d="${outline(drawing)}"/>`)
  const font =
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${em}">` +
    `<font-face font-family="${family}" units-per-em="${em}" ascent="${ascent}" descent="${ascent - em}"/>` +
    `<missing-glyph/>${glyphs.join('')}</font></defs></svg>`
  // A fixed time stamp keeps the current time out of the file, so unchanged drawings don't alter
  // it.
  return svg2ttf(font, {
    ts: 0,
    version: '1.0',
    description: 'Icons of the app',
    url: 'https://phosphoricons.com',
    copyright: 'Phosphor Icons, MIT License',
  }).buffer
}

/**
 * A name with a hyphen, for instance, has to be quoted to be an object key.
 */
const key = (name: string) => (/^\w+$/.test(name) ? name : `'${name}'`)

/** Writes both fonts and what the components know of them: code point and label of each name. */
export function writeFonts(folder: string) {
  for (const [family, table] of Object.entries({iconfont, iconfontNew})) {
    writeFileSync(join(folder, 'fonts', `${family}.ttf`), ttf(family, table))
    const lines = Object.entries(table).map(([name, [code, label]]) => `  ${key(name)}: [0x${code}, '${label}'],`)
    writeFileSync(
      join(folder, 'glyphs', `${family}.ts`),
      `${note}import type {GlyphCodes} from '../glyphMap'\n\nexport const ${family} = {\n${lines.join('\n')}\n} satisfies GlyphCodes\n`,
    )
  }
}
