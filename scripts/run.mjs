// npm start, npm test and the rest begin here, so that a fresh clone needs nothing but Node.js and npm.
import {spawn, spawnSync} from 'node:child_process'
import {existsSync, readFileSync} from 'node:fs'
import {delimiter} from 'node:path'
import {fileURLToPath} from 'node:url'
import {arePatchesLaid} from '../patches/laid.mjs'

const root = fileURLToPath(new URL('..', import.meta.url))

const {engines} = JSON.parse(readFileSync(`${root}package.json`, 'utf8'))
const {node} = process.versions
const oldest = engines.node.match(/\d+\.\d+\.\d+/g)
const own = oldest.find(version => version.split('.')[0] === node.split('.')[0]) ?? oldest.at(-1)
if (node.localeCompare(own, 'en', {numeric: true}) < 0) {
  console.error(`This needs Node.js ${oldest.join(', ')} or later, and runs on ${node}.`)
  process.exit(1)
}

// An older one would fail at these.
const {isForRealServices} = await import('./build/ownSettings.mjs')
const {buildSettings, readableByOthers} = await import('./build/settings.mjs')

// The tools of the project come before those of the machine.
process.env.PATH = `${root}node_modules/.bin${delimiter}${process.env.PATH}`
// In a folder that a link leads to, the compiler would find each package twice: there, and where it lies.
delete process.env.PWD
// A shell made for servers leaves out the tools, and React's for tests.
delete process.env.NODE_ENV

const versionsIn = file =>
  Object.entries(JSON.parse(readFileSync(file, 'utf8')).packages)
    .filter(([name, {optional}]) => name.startsWith('node_modules/') && !optional)
    .map(([name, {version}]) => [name, version])

function installed() {
  const record = `${root}node_modules/.package-lock.json`
  if (!existsSync(record)) return false
  const noted = new Map(versionsIn(record))
  // Two commands that install at once take each other's packages away.
  const isThere = name => noted.has(name) && existsSync(`${root}${name}/package.json`)
  return versionsIn(`${root}package-lock.json`).every(([name, version]) => isThere(name) && noted.get(name) === version)
}

const {BUILD_SETTINGS} = process.env
try {
  const settings = buildSettings()
  const readable = isForRealServices() ? readableByOthers(settings) : []
  if (readable.length) {
    console.warn(
      `Anybody in the same Wi-Fi can read and change what the app exchanges by "http:", tokens included: ${readable.join(', ')}`,
    )
  }
  if (BUILD_SETTINGS && !isForRealServices()) {
    console.log(`${BUILD_SETTINGS} names no "apiUrl": what it leaves out is that of the stand-in services.`)
  }
} catch (error) {
  console.error(error.message)
  process.exit(1)
}

if (!installed() || !arePatchesLaid()) {
  console.log('Installing packages …')
  const install = (from = '') =>
    spawnSync(`npm ci --include=dev --no-fund --no-audit ${from}`, {cwd: root, stdio: 'inherit', shell: true}).status
  // What npm has kept may be older than the versions that are wanted.
  const status = install('--prefer-offline') && install()
  if (status !== 0) process.exit(status ?? 1)
  // Where npm runs no scripts of packages by itself.
  if (!arePatchesLaid()) spawnSync('npm run postinstall', {cwd: `${root}packages/phone`, stdio: 'inherit', shell: true})
}
const script = ['--import', 'tsx', `${root}scripts/${process.argv[2]}.ts`, ...process.argv.slice(3)]
const child = spawn(process.execPath, script, {cwd: root, stdio: 'inherit'})
// It would go on alone.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal))
child.once('exit', status => process.exit(status ?? 1))
