import {spawnSync} from 'node:child_process'
import {resolve, sep} from 'node:path'
// The app offers these without using them. Only so are their types in the project.
import type {} from 'react-native-gesture-handler/ReanimatedDrawerLayout'
import type {} from 'react-native-gesture-handler/ReanimatedSwipeable'
import {API, type Project} from 'typescript/sync'
import type {BundleStore} from '../../backend/bundle-store'
import {applicationRoutes} from '../../src/navigation/applicationRoutes'
import {root} from '../build/browser.mjs'
import {builtInMenus, versionNames} from '../build/publish'
import {buildSettings} from '../build/settings.mjs'
import {offered} from '../build/shared.mjs'
import {sourcesOf} from '../build/sources'
import {lackOfKey, releaseKey} from './key'
import {lackingLibraries, librariesOfOlderApps, linkedLibraries} from './libraries'
import {inBoth, type Rooms, readRooms} from './names'
import {lostSince, newIn, routesIn} from './uses'

/** Ends here when an application uses what the app has lost, among other faults. */
export function requireRightTypes() {
  const {status} = spawnSync('tsc -p .', {stdio: 'inherit', shell: true})
  if (status === 0) return
  console.error('Nothing was published: the types are wrong.')
  process.exit(1)
}

/** Ends here when an application needs a native part that no phone would have, however new its app. */
export async function requireLinkedLibraries(apps: string[]) {
  const linked = linkedLibraries(root)
  const shared = offered()
  const isMissing = (library: string) => !shared.includes(library) && !linked.includes(library)
  const places = lackingLibraries(root, await filesOf(apps), shared, isMissing)
  if (!places.length) return
  console.error(`Phones get the native part of a library only when package.json names it. It lacks some that are needed:
  ${places.join('\n  ')}
Install each by its name (npm install), and build again.`)
  process.exit(1)
}

type Offer = {
  version: string
  rooms: Rooms
  routes?: string[]
  /** Whose native part the app has. */
  libraries: string[]
  publicKey?: string
  /** What the app of the version name before had. */
  before?: Rooms
}

/** Of the app that was published last, beside the file that names its versions. */
const record = 'apk/prod/offered.json'
/** What all with a version name have: phones may still have any of them. */
export const recordOf = (versionName: string) => `apk/prod/offered-${versionName}.json`

/** Older records name no routes. */
const commonTo = (one: Offer, other: Offer): Offer => ({
  ...other,
  rooms: inBoth(one.rooms, other.rooms),
  routes: (one.routes ?? other.routes)?.filter(route => other.routes?.includes(route) !== false),
  libraries: one.libraries.filter(library => other.libraries.includes(library)),
})

async function readOffer(store: BundleStore, versionName?: string): Promise<Offer | undefined> {
  async function read(file: string) {
    const offer = JSON.parse(String((await store.read(file)) ?? 'null'))
    return offer ? {libraries: librariesOfOlderApps, ...offer} : undefined
  }
  const last = await read(record)
  if (!versionName) return last
  const all = await read(recordOf(versionName))
  // Older records were those of the first app alone.
  return last?.version === versionName ? commonTo(all ?? last, last) : all
}

function hostRoutes({checker}: Project) {
  const module = checker.getSymbolOfSourceFile(resolve(root, 'packages/core/navigation/routes.ts'))
  const table = module && checker.getExportsOfModule(module).find(({name}) => name === 'HostRoutes')
  if (!table) throw new Error("The types of the host's routes are nowhere to be found.")
  return checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(table)).map(({name}) => name)
}

/** What applications find in the app that these sources make. */
async function withOffer<Answer>(read: (offer: Found, project: Project) => Answer) {
  const menus = await builtInMenus()
  const api = new API({cwd: root})
  try {
    const snapshot = api.createSnapshot({openProjects: [resolve(root, 'tsconfig.json')]})
    const [project] = snapshot.getProjects()
    const routes = [...hostRoutes(project), ...applicationRoutes(menus['router.json'])]
    return read({rooms: readRooms(offered(), api, snapshot), routes}, project)
  } finally {
    api.close()
  }
}

/**
 * Notes what applications find in the app that was built. Answers what those of the version name before found, and this one
 * lacks.
 */
export async function recordOffer(store: BundleStore) {
  const {BuildConfig, sampleRoutes} = buildSettings()
  const {rooms, routes} = await withOffer(offer => offer)
  const offer: Offer = {
    version: BuildConfig.VERSION_NAME,
    rooms,
    routes: [...routes, ...sampleRoutes],
    libraries: linkedLibraries(root),
    publicKey: releaseKey(),
  }
  const last = await readOffer(store)
  const before = last?.version === offer.version ? (last.before ?? last.rooms) : last?.rooms
  for (const name of versionNames()) {
    const others = (await readOffer(store, name)) ?? offer
    await store.write(recordOf(name), JSON.stringify(commonTo(others, offer)))
  }
  await store.write(record, JSON.stringify({...offer, before}))
  return before ? lostSince(before, rooms) : []
}

type Found = {rooms: Rooms; routes: string[]}

const filesOf = async (apps: string[]) => [...new Set((await Promise.all(apps.map(sourcesOf))).flat())]

/** Where the files use what these sources have, and the published app doesn't. */
function placesIn(files: string[], published: Offer, {rooms, routes}: Found, {program}: Project) {
  const newRoutes = routes.filter(route => published.routes?.includes(route) === false)
  const places = files.flatMap(file => {
    const source = program.getSourceFile(resolve(root, file))
    if (!source) return []
    const [, application] = file.split(sep)
    const found = [...newIn(source, rooms, published.rooms), ...routesIn(source, newRoutes, application)]
    return found.map(place => `${file}:${place}`)
  })
  const shared = Object.keys(rooms)
  const isMissing = (library: string) =>
    shared.includes(library) ? !published.rooms[library] : !published.libraries.includes(library)
  const libraries = lackingLibraries(root, files, shared, isMissing)
  return [...new Set([...lackOfKey(published.publicKey), ...places, ...libraries])]
}

/**
 * The version of the app that was published last, and the places where applications use what it doesn't have yet, or what
 * not all apps with a version name have; nothing when none was published.
 */
export async function missingInPublished(store: BundleStore, apps: string[], versionName?: string) {
  const published = await readOffer(store, versionName)
  if (!published) return
  const files = await filesOf(apps)
  const places = await withOffer((found, project) => placesIn(files, published, found, project))
  return {version: published.version, places}
}

/** The same places by application, then by the version name of an app. Apps of which nothing is noted have none. */
export async function missingByApp(store: BundleStore, apps: string[], versionNames: string[]) {
  const offers = await Promise.all(versionNames.map(async name => ({name, offer: await readOffer(store, name)})))
  const sources = await Promise.all(apps.map(async app => ({app, files: await sourcesOf(app)})))
  return withOffer((found, project) => {
    const placesFor = (files: string[]) =>
      offers.flatMap(({name, offer}) => (offer ? [[name, placesIn(files, offer, found, project)]] : []))
    return Object.fromEntries(sources.map(({app, files}) => [app, Object.fromEntries(placesFor(files))]))
  })
}
