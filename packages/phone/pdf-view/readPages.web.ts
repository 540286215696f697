import {browserUrl} from '../file-system/held.web'

const onBoard = (folder: string) => new URL(`pdf/${folder}/`, document.baseURI).href

async function bytesAt(url: string, signal: AbortSignal) {
  const reply = await fetch(browserUrl(url), {cache: 'no-store', signal})
  if (!reply.ok) throw new Error(`status ${reply.status}`)
  return reply.arrayBuffer()
}

/** The pages of a document. They can be drawn until `signal` ends the worker that holds them. */
export async function readPages(url: string, signal: AbortSignal) {
  const [{getDocument, PDFWorker}, data] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    bytesAt(url, signal),
  ])
  signal.throwIfAborted()
  // Only in this form does the bundler keep the worker's script apart from the app's.
  const port = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', import.meta.url))
  const broken = new Promise<never>((_, fail) => port.addEventListener('error', () => fail(new Error('no worker'))))
  const task = getDocument({
    data,
    worker: PDFWorker.create({port}),
    cMapUrl: onBoard('cmaps'),
    standardFontDataUrl: onBoard('standard_fonts'),
    wasmUrl: onBoard('wasm'),
  })
  signal.addEventListener('abort', () => {
    // A worker that is stuck in a document would never confirm.
    const late = new Promise(resolve => setTimeout(resolve, 1000))
    Promise.race([task.destroy(), late]).finally(() => port.terminate())
  })
  const pdf = await Promise.race([task.promise, broken])
  return Promise.all(Array.from({length: pdf.numPages}, (_, place) => pdf.getPage(place + 1)))
}
