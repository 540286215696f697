import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'

const names = join(import.meta.dirname, '../../packages/remote/containers/names.json')

/** @type {string[]} */
export const containers = JSON.parse(readFileSync(names, 'utf8'))

const file = path => join(import.meta.dirname, '../../remotes', path)

/** A container with screens of its own has a folder; the others show the plain page for every screen name. */
export const screensOf = container => {
  const own = file(`${container}/screens.ts`)
  return existsSync(own) ? own : file('screens.ts')
}

/** Modules that the host may ask for: the root component, and operations where a container has some. */
export const exposedBy = container => ({
  './App': './remotes/App.tsx',
  ...(existsSync(file(`${container}/api.ts`)) ? {'./Api': `./remotes/${container}/api.ts`} : {}),
})

/** Built for phones as well. */
export const phoneContainers = ['RemoteAppErp', 'RemoteAppBase']
