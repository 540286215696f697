/*
 * Lays the drawings out on contact sheets, each with its meaning and name, so that a person can
 * compare them. Icons are drawn from their paths, letters from the built fonts, and pictures from
 * PNG files that must already lie in their folder. Cells are made for all sets first; then a
 * browser opens the pages one by one and photographs them. On the way the console lists drawings
 * that serve too many names.
 */
import {writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {pathToFileURL} from 'node:url'
import {startBrowser} from '../journeys/chromium'
import {type GlyphTable, iconfont, iconfontNew} from './glyphs'
import {type IconDrawing, named, second, unnamed} from './icons'
import {iconMeanings, pictureMeanings} from './meanings'
import {menuTiles} from './menuTiles'
import {motifs} from './motifs'
import {shape} from './shapes'
import {partsOf} from './writeIcons'

/**
 * Twelve columns, so a full sheet of 84 cells has seven rows.
 */
const style = `
  body {font: 11px sans-serif; margin: 12px; color: #1D2129}
  section {display: grid; grid-template-columns: repeat(12, minmax(0, 1fr)); gap: 4px}
  div {background: #F4F5F7; text-align: center; padding: 6px 2px; overflow-wrap: anywhere}
  b {display: block; font-size: 14px}
  img {display: block; margin: 0 auto 4px; max-width: 110px; height: 72px; object-fit: contain}
  svg, i {display: block; margin: 0 auto 4px; width: 48px; height: 48px}
  i {font-size: 48px; line-height: 48px; font-style: normal}
`

/** A sheet with more drawings no longer fits a screen. */
const perSheet = 84

/**
 * All sets pass through here, so this is the one place that insists on a meaning.
 */
function cell(drawing: string, meaning: string | undefined, name: string) {
  // An empty meaning counts as missing too, and stops the whole run.
  if (!meaning) throw new Error(`No meaning for "${name}" in scripts/artwork/meanings.ts`)
  return `<div>${drawing}<b>${meaning}</b>${name}</div>`
}

/**
 * A drawing may have several parts, each with its own colour; later parts lie over earlier ones.
 */
const icon = ([name, drawing]: [string, IconDrawing]) => {
  const paths = partsOf(drawing).map(([part, color]) => `<path fill="${color}" d="${shape(part)}"/>`)
  return cell(`<svg viewBox="0 0 256 256">${paths.join('')}</svg>`, iconMeanings[name], name)
}

/**
 * The code is hexadecimal. `family` must be one of the faces that `writeSheets` declares, or the
 * letter shows in another font.
 */
const glyphs = (family: string, table: GlyphTable) =>
  Object.entries(table).map(([name, [code, label]]) =>
    cell(`<i style="font-family:${family}">&#x${code};</i>`, label, name),
  )

/** Tiles stand between their neighbours of the menus; the other pictures follow on sheets of their own. */
async function pictureCells(folder: string, drawn: string[]) {
  const image = (path: string) => `<img src="${pathToFileURL(join(folder, `${path}.png`))}">`
  // Cuts the path down to its last folder named image, images or icons: `a/src/images/home/x`
  // becomes `images/home/x`. A path without such a folder stays whole. The result is also the key
  // for the picture's meaning.
  const file = (path: string) => path.replace(/.*\/(?=(images?|icons)\/)/, '')
  // A drawn picture that is also a tile is left out of the second set unless it has a meaning of
  // its own. One that is neither a tile nor explained stays in, so that `cell` reports it.
  const tiles = await menuTiles()
  return {
    tiles: tiles.map(({system, name, path}) => cell(image(path), name, `${system} ${file(path)}`)),
    pictures: drawn
      .filter(path => pictureMeanings[file(path)] || !tiles.some(tile => tile.path === path))
      .map(path => cell(image(path), pictureMeanings[file(path)], file(path))),
  }
}

function listCrowded(sets: Record<string, [name: string, drawing: string][]>) {
  for (const [set, entries] of Object.entries(sets)) {
    // Names are gathered under the text of their drawing, so equal drawings must give equal text.
    const users = new Map<string, string[]>()
    for (const [name, drawing] of entries) users.set(drawing, [...(users.get(drawing) ?? []), name])
    for (const [drawing, names] of users) {
      // Three names are accepted; the fourth puts the drawing on the list.
      if (names.length > 3) console.log(`${set}: "${drawing}" serves ${names.join(', ')}`)
    }
  }
}

/** Every drawing with its meaning, and a list of the drawings that stand for more than three names of a set. */
export async function writeSheets(folder: string, fonts: string, pictures: string, drawn: string[]) {
  // Written as JSON because a map compares objects by identity: two equal drawings would otherwise
  // count as different.
  const plain = (icons: Record<string, IconDrawing>) =>
    Object.entries(icons).map(([name, drawing]): [string, string] => [name, JSON.stringify(drawing)])
  // The third item of a row is the drawing; the first two are the code and the label that `glyphs`
  // uses.
  const letters = (table: GlyphTable) => Object.entries(table).map(([name, row]): [string, string] => [name, row[2]])
  listCrowded({
    icons: [...plain(named), ...plain(unnamed)],
    'second icons': plain(second),
    iconfont: letters(iconfont),
    iconfontNew: letters(iconfontNew),
    pictures: Object.entries(motifs).map(([file, motif]) => [file, JSON.stringify(motif)]),
  })

  const faces = ['iconfont', 'iconfontNew'].map(
    family => `@font-face {font-family: ${family}; src: url(${pathToFileURL(join(fonts, `${family}.ttf`))})}`,
  )
  // The keys become the names of the sheet files.
  const sheets = {
    icons: [...Object.entries(named), ...Object.entries(unnamed), ...Object.entries(second)].map(icon),
    iconfont: glyphs('iconfont', iconfont),
    iconfontNew: glyphs('iconfontNew', iconfontNew),
    ...(await pictureCells(pictures, drawn)),
  }
  // Started after all cells exist, so a missing meaning ends the run before a browser is open.
  const browser = await startBrowser()
  const page = await browser.newPage({viewport: {width: 1440, height: 900}})
  for (const [name, cells] of Object.entries(sheets)) {
    // 200 cells start at 0, 84 and 168 and give three sheets, numbered from 1.
    for (let from = 0; from < cells.length; from += perSheet) {
      const file = join(folder, `${name}-${from / perSheet + 1}`)
      const section = `<section>${cells.slice(from, from + perSheet).join('')}</section>`
      // The page is saved and opened as a file, since its pictures and fonts have file addresses,
      // which a page from elsewhere may not load.
      writeFileSync(`${file}.html`, `<meta charset="utf-8"><style>${faces.join('')}${style}</style>${section}`)
      await page.goto(pathToFileURL(`${file}.html`).href)
      // Photographs the whole grid without the margin of the body, even where it is higher than
      // the window.
      await page.locator('section').screenshot({path: `${file}.png`})
    }
  }
  await browser.close()
}
