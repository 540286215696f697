import {type ChildProcess, fork} from 'node:child_process'
import {once} from 'node:events'
import {watch as follow} from 'node:fs'
import type {MultiStats} from '@rspack/core'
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
const begin: Extract<Order, object>['begin'] = {port, servicesPort: port + 10, folder}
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

let work = Promise.resolve()

/** Does one thing after the other, each soon after the last of a row of changes. */
function onChange(path: string, act: (files: string[]) => Promise<unknown>) {
  let files: string[] = []
  follow(`${root}/${path}`, {recursive: true}, (_, file) => {
    if (!file) return
    if (files.push(file) > 1) return
    setTimeout(() => {
      const changed = files
      files = []
      work = work
        .then(() => act(changed))
        .then(
          () => {},
          error => console.error(error.message),
        )
    }, 100)
  })
}

const built = new Map<unknown, unknown>()

console.log('Building …')
await publish(store)
await watch(
  [
    hostConfig({production: false, output: `${folder}/web`}),
    simulatorConfig({production: false, output: `${folder}/simulator`}),
    menusConfig(menus),
  ],
  async (stats: MultiStats) => {
    if (stats.hasErrors()) return console.log(stats.toString('errors-only'))
    // A changed test, for one, changes nothing.
    const news = stats.stats.filter(({compilation, hash}) => built.get(compilation.name) !== hash)
    if (!news.length) return
    for (const {compilation, hash} of news) built.set(compilation.name, hash)
    await deliverMenus(store, menus)
    console.log(`Built at ${new Date().toLocaleTimeString()}.`)
    tell('announce')
  },
)
await serve()

onChange('remotes', async files => {
  // What lies beside the applications belongs to all of them.
  const apps = new Set(files.map(file => file.split(/[\\/]/)[0]))
  const own = containers.filter(container => apps.delete(container))
  for (const {container} of await publish(store, {apps: apps.size ? undefined : own, readable: true})) {
    console.log(`Published ${container}.`)
  }
  tell('announce')
})
for (const path of ['backend', 'scripts/build', 'scripts/host']) {
  onChange(path, async () => {
    console.log((await serve()) ? 'The services have begun anew.' : 'The services wait for the next change.')
  })
}

console.log(`
Open http://localhost:${begin.port}

Demo accounts (organisation, account, password):`)
for (const {role, password, profile} of people) {
  console.log(`  ${profile.company_id}  ${profile.account.padEnd(8)} ${password}  ${role}`)
}
