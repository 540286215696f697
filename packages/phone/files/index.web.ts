export {isSegment} from './segment'

export const documentsDirectory = '/documents'

const open = () => caches.open('documents')

/** The documents directory of the phone that the browser plays. */
export const documents = {
  async read(path: string) {
    const file = await (await open()).match(path)
    return file && new Uint8Array(await file.arrayBuffer())
  },
  async write(path: string, content: Uint8Array<ArrayBuffer>) {
    await (await open()).put(path, new Response(content))
  },
  /** Removes the files that the test tells. */
  async remove(unwanted: (path: string) => boolean) {
    const directory = await open()
    const files = await directory.keys()
    await Promise.all(files.filter(file => unwanted(new URL(file.url).pathname)).map(file => directory.delete(file)))
  },
}
