import {resolve} from 'node:path'
import {API, type Project} from 'typescript/sync'
import type {BundleStore} from '../../backend/bundle-store'
import {root} from '../build/browser.mjs'
import {sourcesOf} from '../build/publish'
import {buildSettings} from '../build/settings.mjs'
import {offered} from '../build/shared.mjs'
import {type Rooms, readRooms} from './names'
import {newIn} from './uses'

type Offer = {version: string; rooms: Rooms}

/** Lies beside the file that names the app's versions. */
const record = 'apk/prod/offered.json'

function withTypes<Answer>(read: (rooms: Rooms, project: Project) => Answer) {
  const api = new API({cwd: root})
  try {
    const snapshot = api.createSnapshot({openProjects: [resolve(root, 'tsconfig.json')]})
    return read(readRooms(offered(), api, snapshot), snapshot.getProjects()[0])
  } finally {
    api.close()
  }
}

/** Notes what applications find in the app that these sources make. */
export function recordOffer(store: BundleStore) {
  const offer: Offer = {version: buildSettings().BuildConfig.VERSION_NAME, rooms: withTypes(rooms => rooms)}
  return store.write(record, JSON.stringify(offer))
}

/**
 * The version of the app that was published last, and the places where applications use what it doesn't have yet;
 * nothing when none was published.
 */
export async function missingInPublished(store: BundleStore, apps: string[]) {
  const content = await store.read(record)
  if (!content) return
  const {version, rooms: published}: Offer = JSON.parse(String(content))
  const files = [...new Set((await Promise.all(apps.map(sourcesOf))).flat())]
  const places = withTypes((rooms, {program}) =>
    files.flatMap(file => {
      const source = program.getSourceFile(resolve(root, file))
      return source ? newIn(source, rooms, published).map(place => `${file}:${place}`) : []
    }),
  )
  return {version, places}
}
