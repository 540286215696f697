/*
 * Reads the command line of a release and carries it out. With settings for real services the work
 * goes to releaseForPhones; otherwise types and the last published app are checked before anything
 * is published. Each refusal is an error whose message is printed at the end.
 */
import {parseArgs} from 'node:util'
import {containers} from './build/containers.mjs'
import {isForRealServices} from './build/ownSettings.mjs'
import {lastingStore, type Publication, publish} from './build/publish'
import {missingInPublished, requireRightTypes} from './offer'
import {releaseForPhones} from './release'

const options = {gray: {type: 'boolean'}, restart: {type: 'string'}, back: {type: 'boolean'}} as const
/**
 * undefined is in the list because --restart may be left out.
 */
const restarts: (string | undefined)[] = [undefined, 'normal', 'force']

/** npm run release "--" [version] [container …] [--gray] [--restart normal|force] [--back] */
function wanted() {
  // parseArgs is strict unless told otherwise, so it throws on an option that is not listed, or on
  // --restart without a value.
  const {values, positionals} = parseArgs({allowPositionals: true, options})
  // Without "--", npm takes --gray for itself and leaves npm_config_gray in the environment. An
  // option that also arrived here is fine.
  const kept = Object.keys(options).filter(name => !(name in values) && process.env[`npm_config_${name}`])
  if (kept.length) {
    throw new Error(`npm kept --${kept.join(' and --')} to itself. Options come after "--", in quotes:
  npm run release "--" [version] [application …] [--gray] [--restart normal|force] [--back]`)
  }
  // What begins with a digit is a version, everything else an application: "1.2.0 shop" gives one
  // of each. So no application's name may begin with a digit.
  const versions = positionals.filter(text => /^\d/.test(text))
  const apps = positionals.filter(text => !versions.includes(text))
  const unknown = apps.filter(app => !containers.includes(app))
  if (unknown.length) throw new Error(`No such application: ${unknown.join(', ')}. There are ${containers.join(', ')}.`)
  if (versions.length > 1) throw new Error(`A release has one version, not ${versions.join(' and ')}.`)
  if (!restarts.includes(values.restart)) throw new Error(`No such restart: ${values.restart}. It is normal or force.`)
  return {
    version: versions[0],
    apps: apps.length ? apps : undefined,
    channel: values.gray ? 'prod-gray' : 'prod',
    restart: values.restart as Publication['restart'],
    back: values.back,
  }
}

/** The app on people's phones is older than this release: what it doesn't have would end in a blank screen there. */
async function checkAgainstPublished(apps: string[]) {
  // Nothing published yet is no reason to stop, unlike a single missing place.
  const found = await missingInPublished(lastingStore(), apps)
  if (!found)
    return console.log('No app was published from here yet (npm run build), so there is none to compare with.')
  const {version, places} = found
  if (!places.length) return
  throw new Error(`The app that was published last (${version}) doesn't have all that this release needs:
  ${places.join('\n  ')}
Release the app first, with a new VERSION_NAME and VERSION_NAME_ANDROID: npm run build`)
}

async function release() {
  const {back, ...publication} = wanted()
  // Leaves before the checks below, since releaseForPhones makes its own.
  if (isForRealServices()) return releaseForPhones({...publication, back})
  if (back) throw new Error('--back is for phones: it needs a file of BUILD_SETTINGS that names "apiUrl".')
  requireRightTypes()
  await checkAgainstPublished(publication.apps ?? containers)
  const news = await publish(lastingStore(), publication)
  for (const {container, version, replaces} of news) {
    console.log(`Published ${container} ${version}`)
    if (replaces) console.log(`  Whoever has the ${version} of before keeps it: only a new version reaches them.`)
  }
  if (!news.length) console.log('Nothing has changed.')
}

await release().catch(error => {
  console.error(error.message)
  // Sets the code without process.exit, so that output still under way is written.
  process.exitCode = 1
})
