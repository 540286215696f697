import {mkdir, readFile, rename, writeFile} from 'node:fs/promises'
import {dirname, join, resolve} from 'node:path'
import {promisify} from 'node:util'
import {brotliCompress, brotliDecompress} from 'node:zlib'
import {files} from './files'
import type {Reply, Service} from './http'

const seed = join(import.meta.dirname, 'seed/bundle-store')
const nativePackage = Buffer.alloc(6 << 20)

export type BundleStore = ReturnType<typeof createBundleStore>

/** Half of a reply, after which the connection ends. */
const cutOff = ({headers, body}: Reply): Reply => {
  const bytes = body as Buffer
  return {
    headers: {...headers, 'content-length': String(bytes.length), connection: 'close'},
    body: bytes.subarray(0, bytes.length / 2),
  }
}

/**
 * What the chain publishes: versions, archives, update files and menus. Files are written to the first folder; what
 * isn't there is read from the next one, and at last from the seed.
 */
export function createBundleStore(...folders: string[]) {
  const layers = [...folders, seed]
  const services = layers.map(folder => files(folder))
  let cutsNextArchive = false

  async function find(call: Parameters<Service>[0]) {
    for (const service of services) {
      const reply = await service(call)
      if (reply) return reply
    }
  }

  const service: Service = async call => {
    if (call.path.endsWith('.apk')) {
      return {headers: {'content-length': String(nativePackage.length)}, body: nativePackage}
    }
    const reply = await find(call)
    if (!reply) return
    const {headers, body} = reply
    if (call.path.endsWith('.json'))
      return {headers, body: String(body).replaceAll('$STORE', `http://${call.headers.host}`)}
    if (!call.path.endsWith('.tar.br')) return reply
    // A browser unpacks Brotli on the way only; a phone's updater does it itself.
    const archive = call.path.startsWith('/bundles/browser/')
      ? {headers: {...headers, 'content-encoding': 'br'}, body}
      : reply
    if (!cutsNextArchive) return archive
    cutsNextArchive = false
    return cutOff(archive)
  }

  async function read(path: string): Promise<Buffer | undefined> {
    for (const folder of layers) {
      try {
        return await readFile(resolve(folder, path))
      } catch {}
    }
  }

  async function write(path: string, content: Buffer | string) {
    const file = resolve(folders[0], path)
    await mkdir(dirname(file), {recursive: true})
    // Whoever asks meanwhile gets the old file whole.
    await writeFile(`${file}.new`, content)
    await rename(`${file}.new`, file)
  }

  return {
    service,
    /** The next archive that somebody fetches breaks off in the middle. */
    cutNextArchive() {
      cutsNextArchive = true
    },
    read,
    write,
    /** Changes one byte of a published script, behind the back of whoever signed it. */
    async alterArchive(path: string) {
      const archive = await promisify(brotliDecompress)((await read(path)) as Buffer)
      archive[700] ^= 1
      await write(path, await promisify(brotliCompress)(archive))
    },
    /** Changes a file of settings; it may not be there yet. */
    async change<T extends object>(path: string, edit: (settings: T) => void) {
      const settings = JSON.parse(String((await read(path)) ?? '{}'))
      edit(settings)
      await write(path, JSON.stringify(settings, null, 2))
    },
  }
}
