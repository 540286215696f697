import {type ChildProcess, execFile, fork} from 'node:child_process'
import {once} from 'node:events'
import {extname, relative, resolve, sep} from 'node:path'
import type {MultiStats} from '@rspack/core'
import Watchpack from 'watchpack'
import {files} from '../backend/files'
import {type Service, serve} from '../backend/http'
import {people} from '../backend/seed/people'
import {hostConfig, menusConfig, root, simulatorConfig, watch} from './build/browser.mjs'
import {containers} from './build/containers.mjs'
import {deliverMenus, lastingStore, publish} from './build/publish'
import {createChanges} from './host/changes'
import type {News, Order} from './host/process'

// Apart from what tests and builds write, which may run meanwhile.
const folder = `${root}/out/start`
const store = lastingStore()
const port = Number(process.env.PORT ?? 8080)
const changes = createChanges()

let server: ChildProcess | undefined
let begin = {servicesPort: port + 10, appUrl: ''}
/** Where the services tell what they know; nothing while they begin anew. */
let source: string | undefined

/** What a page reads first. It waits for services that are on their way, also when those it has asked end meanwhile. */
const fromSources: Service = async ({path}) => {
  if (!['/settings.js', '/accounts.js'].includes(path)) return
  const read = async () => source && (await fetch(source + path)).text()
  let body = await read().catch(() => undefined)
  while (body === undefined) {
    await new Promise(done => setTimeout(done, 50))
    body = await read().catch(() => undefined)
  }
  return {
    headers: {'content-type': 'text/javascript; charset=utf-8'},
    body: `${body}\nglobalThis.__BUILD__ = ${JSON.stringify(changes.build)}`,
  }
}

/** Plays the services, with the sources as they are now. While those can't be read, the services before go on. */
async function playServices() {
  const next = fork(`${root}/scripts/host/process.ts`)
  const answer = () => Promise.race([once(next, 'message'), once(next, 'exit')])
  await answer()
  if (!next.connected) return false
  const tell = (order: Order) => void (server?.connected && server.send(order))
  const ended = server?.connected && once(server, 'exit')
  source = undefined
  tell('end')
  await ended
  server = next
  server.on('message', (news: News) => {
    begin = {...begin, ...news}
    if ('url' in news) source = news.url
  })
  tell({begin})
  await answer()
  return server.connected
}

let types: ChildProcess | undefined

/** The bundler leaves the types out, and with them most misspelt names. */
function checkTypes() {
  types?.kill()
  const compiler = `${root}/node_modules/typescript/bin/tsc`
  const options = ['-p', root, '--pretty', String(Boolean(process.stdout.isTTY))]
  // Without a shell, which would end alone.
  const check = execFile(process.execPath, [compiler, ...options], (_, errors) => {
    // The compiler of a check that was ended may go on, and tell of files as they were.
    if (types === check) process.stdout.write(errors)
  })
  types = check
}

let work = Promise.resolve()
/** The first build may have read a file before it was saved again. */
const begun = Date.now()

/** Does one thing after the other, each soon after the last of a row of changes. What fails is tried with the next. */
function onChange(paths: string[], act: (files: string[]) => Promise<unknown>) {
  const files = new Set<string>()
  const note = (file: string) => {
    if (/\.\w+$/.test(file) && !/\.test\.tsx?$/.test(file)) files.add(file)
  }
  async function round() {
    const changed = [...files]
    files.clear()
    if (!changed.length) return
    await act(changed).catch(error => {
      console.error(error.message)
      changed.forEach(note)
    })
  }
  const places = paths.map(path => resolve(root, path))
  new Watchpack({aggregateTimeout: 100})
    .on('change', note)
    .on('remove', note)
    .on('aggregated', () => {
      work = work.then(round)
    })
    .watch({directories: places.filter(place => !extname(place)), files: places.filter(extname), startTime: begun})
}

/** Those that lie in the files' folders; what lies beside the applications belongs to all of them. */
function applicationsOf(files: string[]) {
  const folders = new Set(files.map(file => relative(`${root}/remotes`, file).split(sep)[0]))
  const own = containers.filter(container => folders.delete(container))
  return folders.size ? containers : own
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
  // Half a line may build, and fail only when it is read.
  await deliverMenus(store, `${folder}/menus`).catch(error => console.error(`Menus: ${error.message}`))
  console.log(`Built at ${new Date().toLocaleTimeString()}.`)
  changes.announce({isFrame: news.some(({compilation}) => compilation.name === 'simulator')})
  checkTypes()
}

console.log('Building …')
let published = await publish(store).then(
  () => true,
  error => {
    console.error(error.message)
    return false
  },
)
await watch(
  [
    hostConfig({
      production: false,
      entry: ['./scripts/host/follow.ts', './src/browser.ts'],
      output: `${folder}/web`,
    }),
    simulatorConfig({production: false, output: `${folder}/simulator`}),
    menusConfig(`${folder}/menus`),
  ],
  onBuild,
)
const pages = [fromSources, changes.service, files(`${folder}/web`, '/app/'), files(`${folder}/simulator`, '/')]
begin.appUrl = (await serve(pages, port)).url
await playServices()

onChange(['remotes', 'tsconfig.json'], async files => {
  const apps = published ? applicationsOf(files) : containers
  const news = await publish(store, {apps, readable: true})
  published = true
  console.log(news.length ? `Published ${news.map(({container}) => container).join(', ')}.` : 'Nothing to publish.')
  changes.announce()
  checkTypes()
})

/** What the services import of the app, and nothing else of it: each time they begin anew, they forget what was saved. */
const readByServices = [
  'packages/business-base/screens/home/host/remoteWidgets.ts',
  'packages/core/dates/dayjs.ts',
  'packages/core/file-kinds/table.ts',
  'packages/core/requests/endpoints/notices.ts',
]
onChange(['backend', 'scripts/build', 'scripts/host', ...readByServices], async () => {
  const begun = await playServices()
  console.log(begun ? 'The services have begun anew.' : 'The services wait for the next change.')
  if (!begun) return
  changes.announce()
  checkTypes()
})

console.log(`
Open ${begin.appUrl}

Demo accounts (organisation, account, password):`)
for (const {role, password, profile} of people) {
  console.log(`  ${profile.company_id}  ${profile.account.padEnd(8)} ${password}  ${role}`)
}
