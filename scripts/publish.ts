import {parseArgs} from 'node:util'
import {containers} from './build/containers.mjs'
import {lastingStore, type Publication, publish} from './build/publish'

const restarts: (string | undefined)[] = [undefined, 'normal', 'force']

// npm run release -- [version] [container …] [--gray] [--restart normal|force]
const {values, positionals} = parseArgs({
  allowPositionals: true,
  options: {gray: {type: 'boolean'}, restart: {type: 'string'}},
})
const apps = positionals.filter(text => containers.includes(text))
const [version, ...unknown] = positionals.filter(text => !containers.includes(text))
if (unknown.length) throw new Error(`No such application: ${unknown}`)
if (!restarts.includes(values.restart)) throw new Error(`No such restart: ${values.restart}`)

const news = await publish(lastingStore(), {
  version,
  apps: apps.length ? apps : undefined,
  channel: values.gray ? 'prod-gray' : 'prod',
  restart: values.restart as Publication['restart'],
})
for (const app of news) console.log(`Published ${app.container} ${app.version}`)
if (!news.length) console.log('Nothing has changed.')
