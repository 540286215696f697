import {prepareZXingModule, type ReaderOptions, type ReadResult, readBarcodes} from 'zxing-wasm/reader'

const options: ReaderOptions = {
  formats: [
    'Code128',
    'Codabar',
    'Code39',
    'Code93',
    'QRCode',
    'EAN13',
    'EAN8',
    'PDF417',
    'Aztec',
    'DataMatrix',
    'UPCA',
    'UPCE',
  ],
  maxNumberOfSymbols: 1,
  textMode: 'Plain',
}

let prepared = false

/** Left to itself the decoder fetches this file from a public server, and never tries again after a failure. */
export async function prepareDecoder() {
  if (prepared) return
  const reply = await fetch(new URL('zxing-wasm/reader/zxing_reader.wasm', import.meta.url))
  if (!reply.ok) throw new Error(`status ${reply.status}`)
  await prepareZXingModule({overrides: {wasmBinary: await reply.arrayBuffer()}, fireImmediately: true})
  prepared = true
}

/** The decoder widens UPC codes to 13 digits; phones give the digits that are printed on the label. */
function asPrinted({format, text, extra}: ReadResult): string {
  if (format === 'UPCE') return JSON.parse(extra).UPCE
  return format === 'EAN13' ? text.replace(/^0/, '') : text
}

export async function codeIn(frame: ImageData) {
  const [code] = await readBarcodes(frame, options)
  return code ? asPrinted(code) : ''
}
