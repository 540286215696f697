import {isDeepStrictEqual} from 'node:util'
import {appName} from '../../packages/remote/containers/appName'
import {type Rows, withStep} from '../build/phoneRows'
import {archivePath, buildArchives, platforms, type Release} from '../build/publish'
import {recordOf} from '../offer'
import type {ReleaseStore} from './store'

export type Versions = Record<string, Rows>

export const table = 'bundles/phones/version.json'
/** Tells which applications restart the app once they are on a phone. */
export const restarts = 'apk/prod/bundle-update.json'
/** What everybody had before each release. */
export const steps = 'apk/prod/steps.json'

export const readVersions = async (store: ReleaseStore): Promise<Versions> =>
  JSON.parse(String(await store.read(table)))

/** What an app that is out has is known by its note alone. */
export const noteMissing = (
  store: ReleaseStore,
  versionName: string,
) => `People have the app ${versionName}, but nothing tells what it has:
  ${store.address}/${recordOf(versionName)}
is missing, or nobody may read it. Copy it there from "out" of the build that made that app`

/** An upload may have ended before the archives were there. */
export async function isOut(store: ReleaseStore, container: string, version: string) {
  const app = appName(container)
  const archives = platforms.map(platform => store.isOut(archivePath('phones', app, version, platform)))
  return (await Promise.all(archives)).every(Boolean)
}

/** Changes the rows of an application to a version, and builds that where it isn't out yet. Answers whether anything is new. */
export async function bring(store: ReleaseStore, release: Release, edit: (rows: Rows) => Rows) {
  const app = appName(release.container)
  const rows = (await readVersions(store))[app] ?? {}
  // Nobody asks for one that no row names: a content network would keep the answer that it is missing.
  const isKnown =
    Object.values(rows).includes(release.version) && (await isOut(store, release.container, release.version))
  if (!isKnown) await buildArchives(store, release)
  const next = edit(rows)
  if (isDeepStrictEqual(next, rows)) return !isKnown
  await store.change<Versions>(table, versions => {
    versions[app] = next
  })
  await store.change<Record<string, Rows[]>>(steps, all => {
    all[app] = withStep(rows, all[app])
  })
  return true
}
