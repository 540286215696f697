import {spawnSync} from 'node:child_process'
import {existsSync, readdirSync, readFileSync, writeFileSync} from 'node:fs'

/**
 * Lays new patches over the installed packages. False where only a fresh installation will do: one was changed, or taken
 * away, since they were laid.
 */
export function layPatches(root) {
  const note = `${root}node_modules/.patches.json`
  const laid = existsSync(note) ? JSON.parse(readFileSync(note, 'utf8')) : {}
  const files = readdirSync(`${root}patches`)
  const present = Object.fromEntries(files.map(file => [file, readFileSync(`${root}patches/${file}`, 'utf8')]))
  if (Object.keys(laid).some(file => laid[file] !== present[file])) return false
  if (files.every(file => file in laid)) return true
  if (spawnSync('patch-package --error-on-fail', {cwd: root, shell: true}).status !== 0) return false
  writeFileSync(note, JSON.stringify(present))
  return true
}
