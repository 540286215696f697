import {rmSync} from 'node:fs'
import {readFile, rename, writeFile} from 'node:fs/promises'
import {tmpdir} from 'node:os'
import {fileURLToPath} from 'node:url'
import sharp from 'sharp'
import {prepareZXingModule, type WriterOptions, writeBarcode} from 'zxing-wasm/writer'

/** Chromium plays this file in the place of a camera, and opens it anew each time the camera starts. */
export const film = `${tmpdir()}/orvane-camera-${process.pid}.mjpeg`
process.on('exit', () => rmSync(film, {force: true}))

const box = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280">
  <rect width="720" height="1280" fill="#4a5560"/>
  <rect y="1040" width="720" height="240" fill="#2f373f"/>
  <rect x="40" y="260" width="640" height="800" rx="12" fill="#c99a5b"/>
  <rect x="310" y="260" width="100" height="140" fill="#e3c18f"/>
  <rect x="180" y="460" width="360" height="360" rx="8" fill="#fff"/>
</svg>`

/** From its next start on, the camera sees a box with this code on its label. */
export async function showToCamera(text: string, format: WriterOptions['format']) {
  // Left to itself the writer fetches this file from the internet.
  const wasm = await readFile(fileURLToPath(import.meta.resolve('zxing-wasm/writer/zxing_writer.wasm')))
  prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasm).buffer}})
  const {svg, error} = await writeBarcode(text, {format})
  if (error) throw new Error(error)
  const code = await sharp(Buffer.from(svg), {density: 288}).resize(340, 340, {fit: 'inside'}).toBuffer()
  const frame = await sharp(Buffer.from(box))
    .composite([{input: code}])
    .jpeg({quality: 90})
    .toBuffer()
  // A camera that still runs keeps the old file.
  await writeFile(`${film}.next`, frame)
  await rename(`${film}.next`, film)
}
