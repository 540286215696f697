import {phoneRecord} from '../simulator/index.web'

const open = () => caches.open('disk')
// A file's name may hold "?" and "#".
const keyOf = (path: string) => `/disk/${encodeURIComponent(path)}`

/** The paths of all files, oldest first. */
export const storedPaths = phoneRecord<string[]>('disk', [])
const others = (path: string) => storedPaths.get().filter(other => other !== path)

/** The files of the phone that the browser plays. */
export const disk = {
  read: async (path: string) => (await (await open()).match(keyOf(path)))?.blob(),
  async write(path: string, content: Blob) {
    await (await open()).put(keyOf(path), new Response(content))
    storedPaths.set([...others(path), path])
  },
  async remove(path: string) {
    await (await open()).delete(keyOf(path))
    storedPaths.set(others(path))
  },
}

export const albumDirectory = '/album'
export const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1)
