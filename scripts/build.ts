import {buildBrowser} from './build/all'
import {buildForPhone} from './build/phone'
import {lastingStore, publishForPhones} from './build/publish'
import {recordOffer} from './offer'
import {tryOnPhones} from './phone-trial'

await buildBrowser()
console.log('Built for the browser: out/web')
const folders = await Promise.all([buildForPhone('android'), buildForPhone('ios')])
for (const folder of folders) console.log(`Built for phones: ${folder}`)
for (const {container, version} of await publishForPhones(lastingStore())) {
  console.log(`Published for phones: ${container} ${version}`)
}
await tryOnPhones()
console.log('The app starts on Android and iOS, and opens a remote application.')
await recordOffer(lastingStore())
