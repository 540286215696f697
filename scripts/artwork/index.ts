/**
 * Draws the app's artwork from one icon package: `npx tsx scripts/artwork`. What it writes is committed, so a build
 * doesn't need it. It leaves contact sheets in out/artwork; look at them after a change.
 */
import {execFileSync} from 'node:child_process'
import {cpSync, mkdirSync, rmSync} from 'node:fs'
import {join} from 'node:path'
import {writeSheets} from './sheets'
import {writeFonts} from './writeFonts'
import {writeIcons} from './writeIcons'
import {writePictures} from './writePictures'
import {writePreviews} from './writePreviews'

const root = join(import.meta.dirname, '../..')
const icons = join(root, 'packages/common/assets/icons')
const fonts = join(root, 'packages/tamo/iconfont')
const pictures = join(root, 'packages/common/assets/remote')
const sheets = join(root, 'out/artwork')

rmSync(sheets, {recursive: true, force: true})
for (const folder of [icons, join(fonts, 'fonts'), join(fonts, 'glyphs'), sheets]) mkdirSync(folder, {recursive: true})

writeIcons(icons)
writeFonts(fonts)
const biome = join(root, 'node_modules/@biomejs/biome/bin/biome')
execFileSync(process.execPath, [biome, 'check', '--write', icons, fonts], {cwd: root, stdio: 'inherit'})
const fresh = join(sheets, 'remote')
const drawn = await writePictures(fresh)
await writePreviews(fresh, sheets)
// The old ones stay until all new ones are there.
rmSync(pictures, {recursive: true, force: true})
cpSync(fresh, pictures, {recursive: true})
await writeSheets(sheets, join(fonts, 'fonts'), pictures, drawn)
