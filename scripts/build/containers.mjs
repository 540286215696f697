import {existsSync, readFileSync} from 'node:fs'
import {fileURLToPath} from 'node:url'

const names = new URL('../../packages/remote/containers/names.json', import.meta.url)

/** @type {string[]} */
export const containers = JSON.parse(readFileSync(names, 'utf8'))

const file = path => fileURLToPath(new URL(`../../remotes/${path}`, import.meta.url))

/** A container with screens of its own has a folder; the others show the plain page for every screen name. */
export const screensOf = container => {
  const own = file(`${container}/screens.ts`)
  return existsSync(own) ? own : file('screens.ts')
}

/** Built for phones as well. */
export const phoneContainers = ['RemoteAppErp', 'RemoteAppBase']
