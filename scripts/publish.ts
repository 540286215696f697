import {parseArgs} from 'node:util'
import {lastingStore, type Publication, publish} from './build/publish'

// npm run release -- [version] [container …] [--gray] [--restart normal|force]
const {values, positionals} = parseArgs({
  allowPositionals: true,
  options: {gray: {type: 'boolean'}, restart: {type: 'string'}},
})
const [version, ...apps] = positionals
const news = await publish(lastingStore(), {
  version,
  apps: apps.length ? apps : undefined,
  channel: values.gray ? 'prod-gray' : 'prod',
  restart: values.restart as Publication['restart'],
})
for (const app of news) console.log(`Published ${app.container} ${app.version}`)
if (!news.length) console.log('Nothing has changed.')
