import type {MultiStats} from '@rspack/core'
import {people} from '../backend/seed/people'
import {hostConfig, run, simulatorConfig, watch} from './build/browser.mjs'
import {lastingStore, publish, publishMenus} from './build/publish'
import {startHost} from './host'

const port = Number(process.env.PORT ?? 8080)
// Apart from what tests and builds write, which may run meanwhile.
const app = 'out/start'

console.log('Building …')
await Promise.all([run([simulatorConfig()]), publish(lastingStore()), publishMenus(lastingStore())])
await watch([hostConfig({production: false, output: app})], (stats: MultiStats) => {
  console.log(stats.hasErrors() ? stats.toString('errors-only') : `Built at ${new Date().toLocaleTimeString()}.`)
})
const {url, close} = await startHost({port, servicesPort: port + 10, app})
// Uploaded files would stay on the disk.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => close().finally(() => process.exit()))

console.log(`
Open ${url}

Demo accounts (organisation, account, password):`)
for (const {role, password, profile} of people) {
  console.log(`  ${profile.company_id}  ${profile.account.padEnd(8)} ${password}  ${role}`)
}
