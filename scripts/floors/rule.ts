import {posix} from 'node:path'
import {offered} from '../build/shared.mjs'

const names = offered()

/** From the ground up: each uses what stands before it. */
const floors = ['phone', 'theme', 'core', 'remote', 'tamo', 'common', 'business-base']
  .map(name => `packages/${name}`)
  .concat('src')

const isWithin = (path: string, folder: string) => path === folder || path.startsWith(`${folder}/`)
const floorOf = (path: string) => floors.findIndex(floor => isWithin(path, floor))

/** What is wrong with an import, by where it leads rather than by how it is written; nothing for a sound one. */
export function faultOf(file: string, imported: string, typesOnly = false) {
  if (!/^(\.|@tamo\/)/.test(imported)) return
  const target = imported.startsWith('.')
    ? posix.join(posix.dirname(file), imported)
    : posix.normalize(imported.replace('@tamo', 'packages'))

  if (isWithin(file, 'remotes')) {
    const isOffered = names.some(room => room === imported || (typesOnly && isWithin(imported, room)))
    if (isOffered || isWithin(target, 'remotes')) return
    return 'applications import only what the app offers (README.md, "Pages of an application")'
  }

  const own = floorOf(file)
  if (own < 0 || isWithin(target.replace(/^(\.\.\/)+/, ''), 'node_modules')) return
  const theirs = floorOf(target)
  if (theirs < 0 || theirs > own) return `${floors[own]} stands below it`
  if (/^packages\/[^/]+(\/index)?$/.test(target))
    return 'that index is for applications; take the control from its folder'
}
