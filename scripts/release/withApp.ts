import {phoneContainers} from '../build/containers.mjs'
import {appsIn, withVersion} from '../build/phoneRows'
import {type Release, versionNames} from '../build/publish'
import {sourceVersions} from '../build/sources'
import {recordOf} from '../offer'
import {bring, noteMissing, readVersions, restarts} from './applications'
import {openReleaseStore, type ReleaseStore} from './store'

async function requireNotes(store: ReleaseStore) {
  const out = Object.values(await readVersions(store)).flatMap(appsIn)
  for (const name of versionNames()) {
    if (!out.includes(name) || (await store.read(recordOf(name)))) continue
    throw new Error(`${noteMissing(store, name)}, or give this
one a new VERSION_NAME and VERSION_NAME_ANDROID in the file of BUILD_SETTINGS.`)
  }
}

/** Ends here when it couldn't go on from what lies at the server. */
export async function beginRelease() {
  try {
    const store = await openReleaseStore()
    await requireNotes(store)
    return store
  } catch (error) {
    console.error((error as Error).message)
    process.exit(1)
  }
}

/** Releases the applications along with the app that they are built with. Older apps keep what they can run. */
export async function releaseWithApp(store: ReleaseStore) {
  const news: Release[] = []
  for (const release of await sourceVersions(phoneContainers)) {
    if (await bring(store, release, rows => withVersion(release.version, versionNames(), rows))) news.push(release)
  }
  // Phones take it for a failure when this file is missing.
  if (store.tellsRestarts) await store.change(restarts, () => {})
  return news
}
