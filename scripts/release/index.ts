/*
 * Changes which version of an application each phone gets, by editing rows in a table of the
 * release store. A row belongs to a version name of the app, once for everybody and once for
 * chosen people. A release builds from the sources and points the rows of able apps to the result;
 * taking back restores rows from the steps noted earlier. Both check what they can before they
 * write, and end by telling what the table then says.
 */
import {appName} from '../../packages/remote/containers/appName'
import type {GrayRuleTable} from '../../packages/remote/update-api/types'
import {phoneContainers} from '../build/containers.mjs'
import {appsIn, type Rows, released, takenBack} from '../build/phoneRows'
import type {Publication} from '../build/publish'
import {sourceVersions} from '../build/sources'
import {missingByApp, requireRightTypes} from '../offer'
import {bring, isOut, noteMissing, readVersions, restarts, steps, table} from './applications'
import {openReleaseStore, type ReleaseStore} from './store'

export type Wanted = Pick<Publication, 'version' | 'apps' | 'channel' | 'restart'> & {back?: boolean}

/**
 * Compares numbers as numbers, so 1.9.0 comes before 1.10.0. The newest app is found by this
 * order.
 */
const byVersion = (a: string, b: string) => a.localeCompare(b, 'en', {numeric: true})

/**
 * Needs nothing but the command line, so it runs before the store is opened.
 */
function refuse({version, apps, channel, back}: Wanted) {
  const others = apps?.filter(app => !phoneContainers.includes(app))
  if (version) throw new Error(`For phones, the sources tell the version. Leave out ${version}.`)
  if (others?.length) {
    throw new Error(
      `Not built for phones: ${others.join(', ')}. phoneContainers in scripts/build/containers.mjs names those that are.`,
    )
  }
  if (back && !apps) throw new Error('Name the applications whose latest release is to be taken back.')
  if (back && channel === 'prod-gray')
    throw new Error('--back is for everybody, chosen people included. Leave out --gray.')
}

/** Tells what phones get now, by the version name of their app. */
function tell(container: string, rows: Rows) {
  console.log(`\n${container}`)
  for (const name of appsIn(rows).sort(byVersion)) {
    // Chosen people are mentioned only if their row differs from everybody's.
    const [all = 'nothing', chosen] = [rows[`prod-${name}`], rows[`prod-gray-${name}`]]
    console.log(`  app ${name}: ${all}${chosen === all ? '' : `, chosen people ${chosen}`}`)
  }
}

/** What an earlier release asked for doesn't hold for this one. */
const setRestarts = (store: ReleaseStore, apps: string[], restart: Wanted['restart']) =>
  store.change<Record<string, object>>(restarts, settings => {
    // Also written when restart is undefined, which replaces a "force" of the release before.
    for (const app of apps) settings[appName(app)] = {publish: restart}
  })

/** The apps, by version name, that have all that an application needs. Ends when the newest one hasn't. */
function ableApps(
  store: ReleaseStore,
  container: string,
  out: string[],
  missing: Record<string, string[] | undefined>,
) {
  // out must be sorted, oldest first. For each app, missing has three answers: undefined if
  // nothing notes what it has, an empty list if it has everything, otherwise the places it lacks.
  const newest = out.at(-1) ?? ''
  if (!missing[newest]) throw new Error(`${noteMissing(store, newest)}.`)
  if (missing[newest].length) {
    throw new Error(`The app that people have (${newest}) doesn't have all that this release needs:
  ${missing[newest].join('\n  ')}
Release the app first, with a new VERSION_NAME and VERSION_NAME_ANDROID: npm run build`)
  }
  // An older app without a note is left out like one that lacks something. Neither stops the
  // release; their rows just aren't among those to change.
  const able = out.filter(name => missing[name]?.length === 0)
  for (const name of out.filter(name => !able.includes(name))) {
    const [place = 'what it has is noted nowhere'] = missing[name] ?? []
    console.log(`${container}: the app ${name} keeps the version that it has, since it can't run this one (${place}).`)
  }
  return able
}

async function releaseSources(store: ReleaseStore, apps: string[], {channel, restart}: Wanted) {
  // Gathers the version names from the rows of every application in the table, not just of those
  // released now.
  const out = [...new Set(Object.values(await readVersions(store)).flatMap(appsIn))].sort(byVersion)
  if (!out.length) throw new Error('No app is out yet that could run this. Release the app first: npm run build')
  const missing = await missingByApp(store, apps, out)
  // Worked out for all applications before the first is brought, so that a refusal leaves the
  // store as it was.
  const able = Object.fromEntries(apps.map(app => [app, ableApps(store, app, out, missing[app])]))
  const isGray = channel === 'prod-gray'
  const news: string[] = []
  for (const release of await sourceVersions(apps)) {
    const {container, version} = release
    // One after another, as each bring reads and changes the same table. It answers true if it
    // built something or changed rows.
    if (await bring(store, release, rows => released(version, able[container], isGray, rows))) news.push(container)
  }
  // With --restart, applications without news are set as well. Without it, only those with news
  // lose their old setting.
  if (store.tellsRestarts) await setRestarts(store, restart ? apps : news, restart)
  if (!news.length) console.log('Phones have these versions already.')
  if (!isGray) return
  const rules: GrayRuleTable = JSON.parse(String(await store.read('bundles/phones/grayRules.json')))
  const unread = apps.filter(app => !rules[appName(app)]?.rules?.length)
  if (unread.length)
    console.log(`Nobody gets it yet: grayRules.json chooses nobody for ${unread.map(appName).join(', ')}.`)
}

const anew = (container: string) => `To go back all the same,
check out an earlier state of its sources, and release that: npm run release "--" ${container}`

/**
 * Edits both tables in memory and writes them after the loop, so if one application can't be taken
 * back, none is.
 */
async function takeBack(store: ReleaseStore, apps: string[], restart: Wanted['restart']) {
  const versions = await readVersions(store)
  const all: Record<string, Rows[]> = JSON.parse(String((await store.read(steps)) ?? '{}'))
  for (const container of apps) {
    const app = appName(container)
    const rows = versions[app] ?? {}
    const before = takenBack(rows, all[app])
    if (!before) {
      throw new Error(`The phones that got the latest ${container} have had no other before. ${anew(container)}`)
    }
    // Only rows that would change matter. If the rows for everybody and for chosen people both go
    // back to 1.2.0, the set has it once, and its archives are looked up once.
    const changed = Object.keys(before.rows).filter(row => before.rows[row] !== rows[row])
    for (const version of new Set(changed.map(row => before.rows[row]))) {
      if (!(await isOut(store, container, version)))
        throw new Error(`${container} ${version} is no longer at the server. ${anew(container)}`)
    }
    versions[app] = before.rows
    all[app] = before.steps
  }
  await store.write(table, JSON.stringify(versions, null, 2))
  await store.write(steps, JSON.stringify(all, null, 2))
  if (store.tellsRestarts) await setRestarts(store, apps, restart)
}

/** Releases applications for phones, without a new app, or takes their latest release back. */
export async function releaseForPhones(wanted: Wanted) {
  refuse(wanted)
  const {apps = phoneContainers, restart, back} = wanted
  // Taking back builds nothing from the sources, so their types don't matter then.
  if (!back) requireRightTypes()
  const store = await openReleaseStore()
  // Checked before any row changes, or the release would be out without the restart that was asked
  // for.
  if (restart && !store.tellsRestarts) {
    throw new Error('--restart works only with the settings of production: its file is the one that all phones read.')
  }
  await (back ? takeBack(store, apps, restart) : releaseSources(store, apps, wanted))
  // Read again, so that what is told is what the store now holds.
  const versions = await readVersions(store)
  for (const app of apps) tell(app, versions[appName(app)] ?? {})
  await store.finish()
  if (!back) console.log(`Should it turn out bad, take it back: npm run release "--" ${apps.join(' ')} --back`)
}
