import {existsSync} from 'node:fs'
import {fileURLToPath} from 'node:url'

export const containers = ['RemoteAppErp', 'RemoteAppBase']

const file = path => fileURLToPath(new URL(`../../remotes/${path}`, import.meta.url))

/** A container with screens of its own has a folder; the others show the plain page for every screen name. */
export const screensOf = container => {
  const own = file(`${container}/screens.ts`)
  return existsSync(own) ? own : file('screens.ts')
}
