import {createHash} from 'node:crypto'
import {readdir, readFile} from 'node:fs/promises'
import {join, relative, sep} from 'node:path'
import {root} from './browser.mjs'
import {containers, exposedBy, sampleScreensOf} from './containers.mjs'
import {rooms} from './shared.mjs'
import {publicKey} from './signing.mjs'

/** All but tests, and what a system hides there of its own. */
async function filesIn(folder: string) {
  const entries = await readdir(join(root, folder), {recursive: true, withFileTypes: true})
  return entries
    .filter(entry => entry.isFile() && !/^\.|\.test\./.test(entry.name))
    .map(({parentPath, name}) => relative(root, join(parentPath, name)))
}

/** The files that an application is built from: its own, and those beside the applications. */
export async function sourcesOf(container: string) {
  const files = await filesIn('remotes')
  return files.filter(file => {
    const [, owner] = file.split(sep)
    return owner === container || !containers.includes(owner)
  })
}

type File = {path: string; content: Buffer}

/** In the same order, and by the same paths, on each system. */
async function read(files: string[]): Promise<File[]> {
  const paths = files.map(file => file.split(sep).join('/')).sort()
  return Promise.all(paths.map(async path => ({path, content: await readFile(join(root, path))})))
}

/** These only shape the app. What an application has of "containers" is told by its answers. */
const ofTheApp = /(containers|ownSettings|renderer|roomScript|settings)\.mjs$/

/** What shapes all applications: the bundlers' settings, and the libraries that they may pack a copy of. */
async function shaping() {
  const build = (await filesIn('scripts/build')).filter(file => file.endsWith('.mjs') && !ofTheApp.test(file))
  const settings = ['babel.config.cjs', 'package-lock.json', 'rspack.phone.mjs', 'tsconfig.json']
  const files = [...settings, 'scripts/build/phone.ts', ...build]
  const patches = await read(await filesIn('patches'))
  const mendScripts = patches.filter(({content}) => /^\+\+\+ .*\.[cm]?[jt]sx?$/m.test(String(content)))
  return [...(await read(files)), ...mendScripts]
}

/**
 * A version for each application that changes with whatever can go into its scripts, their signature included. That is
 * nothing of the app's, so a new app leaves them as they are.
 */
export async function sourceVersions(apps: string[], readable = false) {
  const common = createHash('sha256').update(publicKey())
  for (const {path, content} of await shaping()) common.update(path).update(content)
  const offered = new Set(rooms())
  return Promise.all(
    apps.map(async container => {
      const hash = common.copy()
      const sources = await read(await sourcesOf(container))
      for (const {path, content} of sources) hash.update(path).update(content)
      // Where the app no longer offers one of these, the application has to be built, which fails and tells it.
      const used = sources.flatMap(({content}) => String(content).match(/@tamo\/[\w/-]+/g) ?? [])
      const found = used.filter(room => offered.has(room))
      hash.update(JSON.stringify([exposedBy(container), sampleScreensOf(container).sort(), found]))
      return {container, version: `1.0.0-${hash.digest('hex').slice(0, 8)}${readable ? '-readable' : ''}`}
    }),
  )
}
