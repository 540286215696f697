import {mkdir, readFile, rename, writeFile} from 'node:fs/promises'
import {dirname, join, resolve} from 'node:path'
import {promisify} from 'node:util'
import {brotliCompress, brotliDecompress} from 'node:zlib'
import {createTar, parseTar} from 'nanotar'
import {files} from './files'
import {ok, type Reply, type Service} from './http'

const seed = join(import.meta.dirname, 'seed/bundle-store')
const nativePackage = Buffer.alloc(6 << 20)

export type ServedBundleStore = ReturnType<typeof createBundleStore>

/** Its files, wherever they lie. */
export type BundleStore = Pick<ServedBundleStore, 'read' | 'write' | 'change'>

/** What can happen to an archive on its way. */
const spoils = {
  /** Half of it comes, then the connection ends. */
  cut(headers: Reply['headers'], archive: Buffer): Reply {
    const whole = {...headers, 'content-length': String(archive.length), connection: 'close'}
    return {headers: whole, body: archive.subarray(0, archive.length / 2)}
  },
  /** One byte of a script is another, behind the back of whoever signed it. */
  async alter(headers: Reply['headers'], archive: Buffer): Promise<Reply> {
    const content = await promisify(brotliDecompress)(archive)
    content[700] ^= 1
    return {headers, body: await promisify(brotliCompress)(content)}
  },
  /** It was packed without one of its further scripts. */
  async incomplete(headers: Reply['headers'], archive: Buffer): Promise<Reply> {
    const scripts = parseTar(new Uint8Array(await promisify(brotliDecompress)(archive)))
    const lost = scripts.find(({name}) => name.endsWith('.chunk.bundle'))
    const rest = createTar(scripts.filter(script => script !== lost).map(({name, data}) => ({name, data})))
    return {headers, body: await promisify(brotliCompress)(Buffer.concat([rest, Buffer.alloc(1024)]))}
  },
}
type Spoil = keyof typeof spoils

/**
 * What the chain publishes: versions, archives, update files and menus. Files are written to the first folder; what
 * isn't there is read from the next one, and at last from the seed.
 */
export function createBundleStore(...folders: string[]) {
  const layers = [...folders, seed]
  const services = layers.map(folder => files(folder))
  let spoil: Spoil | undefined

  /** Whoever fetches the next archive gets it spoilt. */
  const spoilNextArchive = (how: Spoil) => {
    spoil = how
  }

  async function find(call: Parameters<Service>[0]) {
    for (const service of services) {
      const reply = await service(call)
      if (reply) return reply
    }
  }

  const service: Service = async call => {
    if (call.path === '/stand-in/spoil-archive') {
      spoilNextArchive(call.body.how as Spoil)
      return ok()
    }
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
    const sent = call.path.startsWith('/bundles/browser/') ? {...headers, 'content-encoding': 'br'} : headers
    const how = spoil
    spoil = undefined
    return how ? spoils[how](sent, body as Buffer) : {headers: sent, body}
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
    spoilNextArchive,
    read,
    write,
    /** Changes a file of settings; it may not be there yet. */
    async change<T extends object>(path: string, edit: (settings: T) => void) {
      const settings = JSON.parse(String((await read(path)) ?? '{}'))
      edit(settings)
      await write(path, JSON.stringify(settings, null, 2))
    },
  }
}
