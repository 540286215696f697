import {existsSync, readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'

const names = join(import.meta.dirname, '../../packages/remote/containers/names.json')

/** @type {string[]} */
export const containers = JSON.parse(readFileSync(names, 'utf8'))

const file = path => join(import.meta.dirname, '../../remotes', path)

/**
 * The screens of an application: each file or folder of its own that exports one by default, by that name. For any other
 * name it shows the plain page.
 */
export function sampleScreensOf(container) {
  const folder = file(container)
  if (!existsSync(folder)) return []
  return readdirSync(folder, {recursive: true}).flatMap(path => {
    const [, name] = /^(\w+)(.index)?\.(tsx|jsx?)$/.exec(path) ?? []
    return name && /^export default /m.test(readFileSync(join(folder, path), 'utf8')) ? [name] : []
  })
}

/** Modules that the host may ask for: the root component, and operations where a container has some. */
export const exposedBy = container => ({
  './App': './remotes/App.tsx',
  ...(existsSync(file(`${container}/api.ts`)) ? {'./Api': `./remotes/${container}/api.ts`} : {}),
})

/** Built for phones as well. */
export const phoneContainers = ['RemoteAppErp', 'RemoteAppBase']
