import {createHash} from 'node:crypto'
import {mkdir, mkdtemp, readdir, readFile, rm} from 'node:fs/promises'
import {join} from 'node:path'
import {promisify} from 'node:util'
import {brotliCompress, constants} from 'node:zlib'
import {createTar} from 'nanotar'
import {type BundleStore, createBundleStore} from '../../backend/bundle-store'
import {appName} from '../../packages/remote/containers/appName'
import {remoteConfig, root, run} from './browser.mjs'
import {containers, phoneContainers} from './containers.mjs'
import {publicKey} from './signing.mjs'

/** What `npm start` serves; published files stay there until "out" is deleted. */
export const lastingStore = () => createBundleStore(join(root, 'out/store'))

type Target = 'browser' | 'phones'
type Versions = Record<string, Record<string, string>>

const platforms = ['android', 'ios'] as const
const compress = promisify(brotliCompress)

/** Changes with the sources of the application, and with the key that its scripts are signed with. */
async function sourceVersion(container: string) {
  const hash = createHash('sha256').update(publicKey())
  const folders = ['remotes', 'scripts/build']
  for (const folder of folders) {
    const names = (await readdir(join(root, folder), {recursive: true, withFileTypes: true}))
      .filter(entry => entry.isFile())
      .map(entry => join(entry.parentPath, entry.name))
      .filter(file => !containers.some(other => other !== container && file.includes(join('remotes', other, '/'))))
    for (const file of names.sort()) hash.update(file.slice(root.length)).update(await readFile(file))
  }
  return `1.0.0-${hash.digest('hex').slice(0, 8)}`
}

async function pack(folder: string) {
  const names = (await readdir(folder)).filter(name => /\.(container|chunk)\.bundle$/.test(name))
  const long = names.find(name => name.length > 100)
  if (long) throw new Error(`an archive can't hold so long a name: ${long}`)
  const files = await Promise.all(names.map(async name => ({name, data: await readFile(join(folder, name))})))
  // Two empty blocks tell a whole archive from one that was cut off.
  const archive = Buffer.concat([createTar(files), Buffer.alloc(1024)])
  return compress(archive, {params: {[constants.BROTLI_PARAM_QUALITY]: 9}})
}

const archivePath = (target: Target, app: string, version: string, platform: string) =>
  `bundles/${target}/rn-bundles/${app}/${version}/${app}tmp-${platform}.tar.br`

export type Publication = {
  /** None: told by the sources, and what hasn't changed is left alone. */
  version?: string
  apps?: string[]
  /** Row of the version table; "prod-gray" is for chosen people. */
  channel?: string
  /** What the app does once it has the new version; none: it shows at the next start. */
  restart?: 'normal' | 'force'
}

/** Builds remote applications for the browser and publishes them. Answers what is new. */
export async function publish(
  store: BundleStore,
  {version, apps = containers, channel = 'prod', restart}: Publication = {},
) {
  const table = JSON.parse(String((await store.read('bundles/browser/version.json')) ?? '{}')) as Versions
  const wanted = await Promise.all(
    apps.map(async container => ({container, version: version ?? (await sourceVersion(container))})),
  )
  const changed = wanted.filter(app => version || table[appName(app.container)]?.[channel] !== app.version)
  if (!changed.length) return changed

  await mkdir(join(root, 'out'), {recursive: true})
  const folder = await mkdtemp(join(root, 'out/remotes-'))
  try {
    await run(
      changed.map(app => remoteConfig(app.container, {version: app.version, output: join(folder, app.container)})),
    )
    await Promise.all(
      changed.map(async app => {
        const name = appName(app.container)
        const archive = await pack(join(folder, app.container))
        for (const platform of platforms)
          await store.write(archivePath('browser', name, app.version, platform), archive)
      }),
    )
  } finally {
    await rm(folder, {recursive: true})
  }
  await announce(store, 'browser', changed, channel)
  if (restart) {
    await store.change<Record<string, {publish: string}>>('apk/prod/bundle-update.json', settings => {
      for (const app of changed) settings[appName(app.container)] = {publish: restart}
    })
  }
  return changed
}

function announce(store: BundleStore, target: Target, apps: {container: string; version: string}[], channel: string) {
  return store.change<Versions>(`bundles/${target}/version.json`, table => {
    for (const {container, version} of apps) {
      const name = appName(container)
      table[name] = {...table[name], [channel]: version}
    }
  })
}

/** Publishes what has been built for phones below "out/remotes". */
export async function publishForPhones(store: BundleStore) {
  const apps = await Promise.all(
    phoneContainers.map(async container => ({container, version: await sourceVersion(container)})),
  )
  for (const {container, version} of apps) {
    for (const platform of platforms) {
      const archive = await pack(join(root, 'out/remotes', platform, container))
      await store.write(archivePath('phones', appName(container), version, platform), archive)
    }
  }
  await announce(store, 'phones', apps, 'prod')
}
