/*
 * Stops with a hint unless `out/web` exists; otherwise starts the host, prints its address and
 * closes it on Ctrl+C.
 */
import {existsSync} from 'node:fs'
import {root} from './build/browser.mjs'
import {startHost} from './host'

if (!existsSync(`${root}/out/web`)) {
  console.error('Nothing is built yet. Run: npm run build')
  process.exit(1)
}
const {url, close} = await startHost()
console.log(`Open ${url}`)
// Uploaded files would stay on the disk.
process.once('SIGINT', () => close().then(() => process.exit()))
