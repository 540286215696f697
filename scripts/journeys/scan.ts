import {readFile} from 'node:fs/promises'
import {fileURLToPath} from 'node:url'
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader'

/** The text of the QR code in a picture. */
export async function scan(picture: Buffer) {
  // Left to itself the reader fetches this file from the internet.
  const wasm = await readFile(fileURLToPath(import.meta.resolve('zxing-wasm/reader/zxing_reader.wasm')))
  prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasm).buffer}})
  const [code] = await readBarcodes(new Uint8Array(picture), {formats: ['QRCode']})
  return code.text
}
