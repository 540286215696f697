import {mkdir, readFile, rename, rm, writeFile} from 'node:fs/promises'
import {dirname, join} from 'node:path'
import type {BundleStore} from '../../backend/bundle-store'
import type {GrayRuleTable} from '../../packages/remote/update-api/types'
import {root} from '../build/browser.mjs'
import {buildSettings} from '../build/settings.mjs'
import {fetchRecord, isThere} from './server'

export type ReleaseStore = Awaited<ReturnType<typeof openReleaseStore>>

const folder = join(root, 'out/release')
const unfinished = `${folder}.unfinished`

/** The stand-ins keep what is for phones apart. At the server it lies right below the address. */
const placeOf = (path: string) => path.replace(/^bundles\/phones\//, '')

/** Phones would fetch nothing without these files, which no build can write. */
async function requireWritten(fetchOnce: typeof fetchRecord, applications: string, updates: string) {
  const example = 'backend/seed/bundle-store/apk/prod'
  const files = [
    {address: `${applications}/version.json`, holds: '{} before the first release'},
    {address: `${applications}/grayRules.json`, holds: '{} as long as nobody is chosen for new versions'},
    {address: `${updates}/apk/prod/native-update.json`, holds: `what ${example}/native-update.json shows`},
  ]
  const {apk} = ((await fetchOnce(files[1].address)) ?? {}) as GrayRuleTable
  if (apk?.rules?.length) {
    // Whom these rules choose reads this one instead.
    files.push({
      address: `${updates}/apk/prod/native-update-gray.json`,
      holds: `what ${example}/native-update-gray.json shows`,
    })
  }
  const contents = await Promise.all(files.map(({address}) => fetchOnce(address)))
  const missing = files.filter((_, place) => !contents[place])
  if (!missing.length) return
  throw new Error(`Phones would get no applications: the server lacks files that are written by hand, or lets nobody read them.
${missing.map(({address, holds}) => `  ${address}\n    holds ${holds}`).join('\n')}
Lay them there, and try again.`)
}

/**
 * What is to be copied to the server, in "out/release". What isn't there is read from the server: a release goes on from
 * the one before, wherever that was made.
 */
export async function openReleaseStore() {
  const {BuildConfig, bundleStoreUrl, testBundleStoreUrl} = buildSettings()
  const isProduction = BuildConfig.ENV === 'PROD'
  const address = isProduction ? bundleStoreUrl : testBundleStoreUrl
  const needed = {bundleStoreUrl, ...(isProduction ? {} : {testBundleStoreUrl})}
  const empty = Object.entries(needed).flatMap(([name, url]) => (url ? [] : name))
  if (empty.length) {
    throw new Error(`Nothing can be released: ${empty.join(', ')} in ${process.env.BUILD_SETTINGS} names no address.`)
  }
  const fetched = new Map<string, ReturnType<typeof fetchRecord>>()

  function fetchOnce(file: string) {
    const fetching = fetched.get(file) ?? fetchRecord(file)
    fetched.set(file, fetching)
    return fetching
  }

  await requireWritten(fetchOnce, address, bundleStoreUrl)
  for (const path of [folder, unfinished]) await rm(path, {recursive: true, force: true})

  async function read(path: string): Promise<Buffer | undefined> {
    const place = placeOf(path)
    const own = await readFile(join(unfinished, place)).catch(() => undefined)
    if (own) return own
    const record = await fetchOnce(`${address}/${place}`)
    return record && Buffer.from(JSON.stringify(record))
  }

  async function write(path: string, content: Buffer | string) {
    const file = join(unfinished, placeOf(path))
    await mkdir(dirname(file), {recursive: true})
    await writeFile(file, content)
  }

  const store: BundleStore = {
    read,
    write,
    async change(path, edit) {
      const settings = JSON.parse(String((await read(path)) ?? '{}'))
      edit(settings)
      await write(path, JSON.stringify(settings, null, 2))
    },
  }
  // Whoever copies the folder finds it, even when nothing has changed.
  await store.change('version.json', () => {})
  return {
    ...store,
    address,
    /** All phones restart by the same file, whose place is that of production. */
    tellsRestarts: address === bundleStoreUrl,
    isOut: (path: string) => isThere(`${address}/${placeOf(path)}`),
    /** Only a whole release can be copied. */
    async finish() {
      await mkdir(join(unfinished, 'rn-bundles'), {recursive: true})
      await rename(unfinished, folder)
      console.log(`
Copy out/release to ${address}: first its folder "rn-bundles", which may be empty, then everything. Delete nothing there.`)
    },
  }
}
