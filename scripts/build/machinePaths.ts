import {readdir, readFile} from 'node:fs/promises'
import {join} from 'node:path'
import {root} from './browser.mjs'

const ours = ['node_modules', 'out', 'packages', 'remotes', 'src'].map(name => join(root, name, '/'))

/** Fails when a file that goes out tells where on this machine it was built. Source maps stay here. */
export async function refuseMachinePaths(folder: string) {
  const entries = await readdir(folder, {recursive: true, withFileTypes: true})
  const files = entries.filter(entry => entry.isFile() && !entry.name.endsWith('.map'))
  for (const {parentPath, name} of files) {
    const file = join(parentPath, name)
    const content = await readFile(file)
    const path = ours.find(path => content.includes(path))
    if (path) throw new Error(`${file} would go out with a path of this machine: ${path}`)
  }
}
