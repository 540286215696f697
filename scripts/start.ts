import {type ChildProcess, fork, spawn} from 'node:child_process'
import {once} from 'node:events'
import {resolve} from 'node:path'
import type {MultiStats} from '@rspack/core'
import Watchpack from 'watchpack'
import {people} from '../backend/seed/people'
import {hostConfig, menusConfig, root, simulatorConfig, watch} from './build/browser.mjs'
import {containers} from './build/containers.mjs'
import {deliverMenus, lastingStore, publish} from './build/publish'
import type {News, Order} from './host/process'

// Apart from what tests and builds write, which may run meanwhile.
const folder = 'out/start'
const menus = `${root}/${folder}/menus`
const store = lastingStore()
const port = Number(process.env.PORT ?? 8080)
const begin = {port, servicesPort: port + 10, folder}
let server: ChildProcess | undefined

const tell = (order: Order) => void (server?.connected && server.send(order))

/** Plays the services and serves the pages, with the sources as they are now. */
async function serve() {
  const ended = server?.connected && once(server, 'exit')
  tell('end')
  await ended
  server = fork(`${root}/scripts/host/process.ts`)
  server.on('message', (news: News) => Object.assign(begin, news))
  tell({begin})
  await Promise.race([once(server, 'message'), once(server, 'exit')])
  return server.connected
}

let types: ChildProcess | undefined

/** The bundler leaves the types out, and with them most misspelt names. */
function checkTypes() {
  types?.kill()
  types = spawn('tsc', ['-p', root], {stdio: 'inherit', shell: process.platform === 'win32'})
}

let work = Promise.resolve()

/** Does one thing after the other, each soon after the last of a row of changes. */
function onChange(paths: string[], act: (files: string[]) => Promise<unknown>) {
  let files: string[] = []
  const note = (file: string) => files.push(file)
  new Watchpack({aggregateTimeout: 100})
    .on('change', note)
    .on('remove', note)
    .on('aggregated', () => {
      const changed = files
      files = []
      work = work.then(async () => {
        await act(changed).catch(error => console.error(error.message))
      })
    })
    .watch({directories: paths.map(path => resolve(root, path)), startTime: Date.now()})
}

const built = new Map<unknown, unknown>()
let broken = false

async function onBuild(stats: MultiStats) {
  if (stats.hasErrors()) {
    broken = true
    return console.log(stats.toString('errors-only'))
  }
  // A changed test, for one, changes nothing.
  const news = stats.stats.filter(({compilation, hash}) => built.get(compilation.name) !== hash)
  if (!news.length && !broken) return
  broken = false
  for (const {compilation, hash} of news) built.set(compilation.name, hash)
  await deliverMenus(store, menus)
  console.log(`Built at ${new Date().toLocaleTimeString()}.`)
  tell({built: news.some(({compilation}) => compilation.name === 'simulator') ? 'frame' : 'app'})
  checkTypes()
}

console.log('Building …')
await publish(store)
await watch(
  [
    hostConfig({
      production: false,
      entry: ['./scripts/host/follow.ts', './src/browser.ts'],
      output: `${folder}/web`,
    }),
    simulatorConfig({production: false, output: `${folder}/simulator`}),
    menusConfig(menus),
  ],
  onBuild,
)
await serve()

onChange(['remotes'], async files => {
  // What lies beside the applications belongs to all of them.
  const apps = new Set(files.map(file => file.slice(root.length).split(/[\\/]/)[2]))
  const own = containers.filter(container => apps.delete(container))
  for (const {container} of await publish(store, {apps: apps.size ? undefined : own, readable: true})) {
    console.log(`Published ${container}.`)
  }
  tell({built: 'app'})
  checkTypes()
})
onChange(['backend', 'scripts/build', 'scripts/host'], async () => {
  console.log((await serve()) ? 'The services have begun anew.' : 'The services wait for the next change.')
})

console.log(`
Open http://localhost:${begin.port}

Demo accounts (organisation, account, password):`)
for (const {role, password, profile} of people) {
  console.log(`  ${profile.company_id}  ${profile.account.padEnd(8)} ${password}  ${role}`)
}
