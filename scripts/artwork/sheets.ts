import {writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {pathToFileURL} from 'node:url'
import {chromium} from 'playwright-core'
import {type GlyphTable, iconfont, iconfontNew} from './glyphs'
import {type IconDrawing, named, second, unnamed} from './icons'
import {motifs} from './motifs'
import {shape} from './shapes'
import {partsOf} from './writeIcons'

const style = `
  body {font: 11px sans-serif; margin: 12px; width: 1416px; color: #1D2129}
  section {display: grid; grid-template-columns: repeat(12, 1fr); gap: 4px}
  div {background: #F4F5F7; text-align: center; padding: 6px 2px; overflow-wrap: anywhere}
  img {display: block; margin: 0 auto 4px; max-width: 110px; max-height: 96px}
  svg, i {display: block; margin: 0 auto 4px; width: 44px; height: 44px}
  i {font-size: 44px; line-height: 44px; font-style: normal}
`

const icon = ([name, drawing]: [string, IconDrawing]) => {
  const paths = partsOf(drawing).map(([part, color]) => `<path fill="${color}" d="${shape(part)}"/>`)
  return `<div><svg viewBox="0 0 256 256">${paths.join('')}</svg>${name}</div>`
}

const glyphs = (family: string, table: GlyphTable) =>
  Object.entries(table).map(
    ([name, [code, label]]) => `<div><i style="font-family:${family}">&#x${code};</i>${name}<br>${label}</div>`,
  )

function listCrowded(sets: Record<string, [name: string, drawing: string][]>) {
  for (const [set, entries] of Object.entries(sets)) {
    const users = new Map<string, string[]>()
    for (const [name, drawing] of entries) users.set(drawing, [...(users.get(drawing) ?? []), name])
    for (const [drawing, names] of users) {
      if (names.length > 3) console.log(`${set}: "${drawing}" serves ${names.join(', ')}`)
    }
  }
}

/** Pictures of everything that was drawn, and a list of the drawings that stand for more than three names of a set. */
export async function writeSheets(folder: string, fonts: string, pictures: string, drawn: string[]) {
  const plain = (icons: Record<string, IconDrawing>) =>
    Object.entries(icons).map(([name, drawing]): [string, string] => [name, JSON.stringify(drawing)])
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
  const sheets = {
    icons: [...Object.entries(named), ...Object.entries(unnamed), ...Object.entries(second)].map(icon),
    iconfont: glyphs('iconfont', iconfont),
    iconfontNew: glyphs('iconfontNew', iconfontNew),
    pictures: drawn.map(
      path =>
        `<div><img src="${pathToFileURL(join(pictures, `${path}.png`))}">${path.split('/').slice(-2).join('/')}</div>`,
    ),
  }
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium'})
  const page = await browser.newPage({viewport: {width: 1440, height: 900}})
  for (const [name, cells] of Object.entries(sheets)) {
    const file = join(folder, `${name}.html`)
    writeFileSync(
      file,
      `<meta charset="utf-8"><style>${faces.join('')}${style}</style><section>${cells.join('')}</section>`,
    )
    await page.goto(pathToFileURL(file).href)
    await page.screenshot({path: join(folder, `${name}.png`), fullPage: true})
  }
  await browser.close()
}
