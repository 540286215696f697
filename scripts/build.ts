import {buildBrowser} from './build/all'
import {phoneContainers} from './build/containers.mjs'
import {buildForPhone} from './build/phone'

await buildBrowser()
console.log('Built for the browser: out/web')
// Two at a time: each build fills several cores by itself.
for (const container of [undefined, ...phoneContainers]) {
  const folders = await Promise.all([buildForPhone('android', container), buildForPhone('ios', container)])
  for (const folder of folders) console.log(`Built for phones: ${folder}`)
}
