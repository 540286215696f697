import {mkdir, mkdtemp, readdir, readFile, rm} from 'node:fs/promises'
import {createRequire} from 'node:module'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {isDeepStrictEqual, promisify} from 'node:util'
import {brotliCompress, brotliDecompress, constants} from 'node:zlib'
import {createTar, parseTar} from 'nanotar'
import {type BundleStore, createBundleStore} from '../../backend/bundle-store'
import {appName} from '../../packages/remote/containers/appName'
import {menusConfig, remoteConfig, root, run} from './browser.mjs'
import {containers, phoneContainers} from './containers.mjs'
import {refuseMachinePaths} from './machinePaths'
import {buildForPhone} from './phone'
import {ownRows, withVersion} from './phoneRows'
import {buildSettings} from './settings.mjs'
import {codeOf} from './signing.mjs'
import {sourceVersions} from './sources'

/** What `npm start` serves; published files stay there until "out" is deleted. */
export const lastingStore = () => createBundleStore(join(root, 'out/store'))

/** The same files for one test or journey, whose own publications nobody else sees. */
export async function ownStore() {
  const folder = await mkdtemp(join(tmpdir(), 'bundle-store-'))
  return {...createBundleStore(folder, join(root, 'out/store')), discard: () => rm(folder, {recursive: true})}
}

type Target = 'browser' | 'phones'
type Versions = Record<string, Record<string, string>>

export const platforms = ['android', 'ios'] as const
const compress = promisify(brotliCompress)

async function pack(folder: string) {
  const names = (await readdir(folder)).filter(name => /\.(container|chunk)\.bundle$/.test(name))
  const long = names.find(name => name.length > 100)
  if (long) throw new Error(`an archive can't hold so long a name: ${long}`)
  const files = await Promise.all(names.map(async name => ({name, data: await readFile(join(folder, name))})))
  // Two empty blocks tell a whole archive from one that was cut off.
  const archive = Buffer.concat([createTar(files), Buffer.alloc(1024)])
  return compress(archive, {params: {[constants.BROTLI_PARAM_QUALITY]: 9}})
}

/** What an archive installs. Its times and signatures are new with each build. */
async function scriptsIn(archive: Buffer) {
  const scripts = parseTar(new Uint8Array(await promisify(brotliDecompress)(archive)))
  return Object.fromEntries(scripts.map(({name, data = []}) => [name, codeOf(Buffer.from(data))]))
}

export const archivePath = (target: Target, app: string, version: string, platform: string) =>
  `bundles/${target}/rn-bundles/${app}/${version}/${app}tmp-${platform}.tar.br`

export type Publication = {
  /** None: told by the sources, and what hasn't changed is left alone. */
  version?: string
  apps?: string[]
  /** Row of the version table; "prod-gray" is for chosen people. */
  channel?: string
  /** What the app does once it has the new version; none: it shows at the next start. */
  restart?: 'normal' | 'force'
  /** File of a root component that is no sample's. */
  rootComponent?: string
  /** Its errors tell names and lines, and it is larger. */
  readable?: boolean
}

export type Release = {
  container: string
  version: string
  /** This version was out with other scripts. Whoever has those keeps them. */
  replaces?: boolean
}

/** The applications whose published version isn't the wanted one, in one of the table's rows. */
async function outdated(
  store: BundleStore,
  target: Target,
  {version, apps, readable}: Publication,
  rows: string[],
): Promise<Release[]> {
  const table: Versions = JSON.parse(String((await store.read(`bundles/${target}/version.json`)) ?? '{}'))
  const wanted = apps ?? (target === 'phones' ? phoneContainers : containers)
  if (version) return wanted.map(container => ({container, version}))
  const releases = await sourceVersions(wanted, readable)
  return releases.filter(({container, version}) => rows.some(row => table[appName(container)]?.[row] !== version))
}

function announce(
  store: BundleStore,
  target: Target,
  releases: Release[],
  rowsFor: (version: string, before?: Versions[string]) => Versions[string],
) {
  return store.change<Versions>(`bundles/${target}/version.json`, table => {
    for (const {container, version} of releases) {
      const name = appName(container)
      table[name] = rowsFor(version, table[name])
    }
  })
}

/** Builds remote applications for the browser and publishes them. Answers what is new. */
export async function publish(store: BundleStore, publication: Publication = {}) {
  const {rootComponent, readable, channel = 'prod'} = publication
  const releases = await outdated(store, 'browser', publication, [channel])
  if (!releases.length) return releases

  await mkdir(join(root, 'out'), {recursive: true})
  const folder = await mkdtemp(join(root, 'out/remotes-'))
  try {
    await run(
      releases.map(({container, version}) =>
        remoteConfig(container, {version, output: join(folder, container), rootComponent, production: !readable}),
      ),
    )
    await Promise.all(
      releases.map(async release => {
        const {container, version} = release
        if (!readable) await refuseMachinePaths(join(folder, container))
        const archive = await pack(join(folder, container))
        const before = await store.read(archivePath('browser', appName(container), version, 'android'))
        // One that can't be read was never installed.
        const known = before && (await scriptsIn(before).catch(() => undefined))
        release.replaces = known && !isDeepStrictEqual(known, await scriptsIn(archive))
        for (const platform of platforms) {
          await store.write(archivePath('browser', appName(container), version, platform), archive)
        }
      }),
    )
  } finally {
    await rm(folder, {recursive: true})
  }
  // Whoever tries a change sees it, whatever was released for chosen people.
  await announce(store, 'browser', releases, (version, before) => ({...(readable ? {} : before), [channel]: version}))
  // What an earlier release asked for doesn't hold for this one.
  await store.change<Record<string, {publish?: string}>>('apk/prod/bundle-update.json', settings => {
    for (const {container} of releases) settings[appName(container)] = {publish: publication.restart}
  })
  return releases
}

/** Of the app on iPhones and on Android. */
export function versionNames() {
  const {VERSION_NAME, VERSION_NAME_ANDROID} = buildSettings().BuildConfig
  return [...new Set([VERSION_NAME, VERSION_NAME_ANDROID])].filter(Boolean)
}

/** Builds an application for phones. */
export async function buildArchives(store: BundleStore, {container, version}: Release) {
  await Promise.all(
    platforms.map(async platform => {
      const built = join(root, await buildForPhone(platform, container, version))
      await refuseMachinePaths(built)
      const archive = await pack(built)
      await store.write(archivePath('phones', appName(container), version, platform), archive)
    }),
  )
}

/**
 * The same for phones, of the applications that are built for them. They are for the app that is built along: older ones
 * keep what they can run.
 */
export async function publishForPhones(store: BundleStore) {
  const names = versionNames()
  const releases = await outdated(store, 'phones', {}, ownRows(names))
  for (const release of releases) await buildArchives(store, release)
  await announce(store, 'phones', releases, (version, before) => withVersion(version, names, before))
  return releases
}

function menusIn(folder: string) {
  const require = createRequire(import.meta.url)
  const file = join(folder, 'menus.cjs')
  delete require.cache[file]
  const {menus}: typeof import('./menuTables') = require(file)
  return menus
}

/** Delivers menus that were built into a folder. */
export async function deliverMenus(store: BundleStore, folder: string) {
  for (const [file, menu] of Object.entries(menusIn(folder))) {
    await store.write(`app-router/prod/${file}`, JSON.stringify(menu, null, 2))
  }
}

async function buildMenus() {
  const folder = join(root, 'out/menus')
  await run([menusConfig(folder)])
  return folder
}

/** The built-in menus, as the sources have them now. */
export const builtInMenus = async () => menusIn(await buildMenus())

/** Delivers the built-in menus, so that a change of theirs can be tried by changing a published file. */
export const publishMenus = async (store: BundleStore) => deliverMenus(store, await buildMenus())
