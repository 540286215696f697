/*
 * Builds the browser's files and both phone apps, publishes the applications for phones, and tries
 * the result on phones. The checks stand before the builds, and the first error ends the script.
 * The offer is recorded and a release finished only after the trial has passed.
 */
import {buildBrowser} from './build/all'
import {phoneContainers} from './build/containers.mjs'
import {isForRealServices} from './build/ownSettings.mjs'
import {buildForPhone} from './build/phone'
import {lastingStore, publishForPhones, versionNames} from './build/publish'
import {missingInPublished, recordOffer, requireLinkedLibraries, requireRightTypes} from './offer'
import {tryOnPhones} from './phone-trial'
import {beginRelease, releaseWithApp} from './release/withApp'

/**
 * Undefined unless the settings name real services; the lasting store then takes its place, and
 * the later steps that ask for `release` go the other way.
 */
const release = isForRealServices() ? await beginRelease() : undefined
const store = release ?? lastingStore()

requireRightTypes()
await requireLinkedLibraries(phoneContainers)

// Phones that have an app of the same version name take the new applications for their own.
for (const name of versionNames()) {
  const published = await missingInPublished(store, phoneContainers, name)
  // No answer for this name, or an empty list, lets the build go on.
  if (!published?.places.length) continue
  console.error(`An app named ${name} was published before, and doesn't have all that the applications need:
  ${published.places.join('\n  ')}
Give this one a new VERSION_NAME and VERSION_NAME_ANDROID, in scripts/build/settings.mjs or the file of BUILD_SETTINGS.`)
  process.exit(1)
}

await buildBrowser()
console.log('Built for the browser: out/web')
/**
 * Each platform has a folder of its own, so the two can be built side by side.
 */
const folders = await Promise.all([buildForPhone('android'), buildForPhone('ios')])
for (const folder of folders) console.log(`Built for phones: ${folder}`)
for (const {container, version} of await (release ? releaseWithApp(release) : publishForPhones(store))) {
  console.log(`Published for phones: ${container} ${version}`)
}
await tryOnPhones()
console.log(`The app starts on Android and iOS${process.env.BUILD_SETTINGS ? '' : ', and opens a remote application'}.`)
const lost = await recordOffer(store)
// This only warns: the build still succeeds, and a release is finished all the same.
if (lost.length) {
  console.warn(`
The app of before had what this one lacks:
  ${lost.join('\n  ')}
In the first run after an update, a phone still has the applications of before, and those that use any of it may fail.
Where one does, keep the old name beside the new one for one more version, and build again.`)
}
await release?.finish()
