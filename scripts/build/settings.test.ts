import {createPublicKey, generateKeyPairSync} from 'node:crypto'
import {mkdtempSync, rmSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {afterAll, afterEach, expect, test, vi} from 'vitest'
import type {Settings} from '../../packages/core/settings'
import {buildSettings, readableByOthers, standIns} from './settings.mjs'

const folder = mkdtempSync(join(tmpdir(), 'settings-'))
afterAll(() => rmSync(folder, {recursive: true}))
afterEach(() => void vi.unstubAllEnvs())

/**
 * The file is named after its variable, so a later test overwrites it. The variable itself is
 * reset after each test.
 */
function given(variable: string, text: string) {
  const path = join(folder, variable)
  writeFileSync(path, text)
  vi.stubEnv(variable, path)
}

const pem = {type: 'pkcs8', format: 'pem'} as const
const key = generateKeyPairSync('rsa', {modulusLength: 2048}).privateKey.export(pem).toString()
const otherKind = generateKeyPairSync('ec', {namedCurve: 'P-256'}).privateKey.export(pem).toString()

// A setting that has no value for the stand-ins is an error of types here.
const {sampleRoutes, objectStorageDetours, ...complete}: Omit<Settings, 'scriptPublicKey'> = standIns({})
const {BuildConfig} = complete

test('a build for real services has what its file names, and the public half of its key', () => {
  // Both count as given: an empty text is a value, and a table read by environment may be empty.
  const file = {...complete, reviewTel: '', pushKeys: {}}
  given('BUILD_SETTINGS', JSON.stringify(file))
  given('SIGNING_KEY', key)
  expect(buildSettings()).toEqual({
    ...file,
    sampleRoutes: [],
    objectStorageDetours: {},
    scriptPublicKey: createPublicKey(key).export({type: 'spki', format: 'pem'}),
  })
})

test('whatever it lacks is named at once, also what only its environment reads', () => {
  const group = {...BuildConfig, ENV: 'PROD', CLIENT_SECRET: undefined}
  // `JSON.stringify` drops members that are undefined. The push keys have moved to PROD and aren't
  // missed, but `oneTapKeys` and `boardHosts` still have only the entries for TEST.
  const file = {...complete, BuildConfig: group, imUrl: undefined, pushKeys: {PROD: complete.pushKeys.TEST}}
  given('BUILD_SETTINGS', JSON.stringify(file))
  const missing =
    'BuildConfig.CLIENT_SECRET, oneTapKeys.PROD.android, oneTapKeys.PROD.ios, imUrl, boardHosts.prod, boardHosts.prod-gray'
  // An error object makes `toThrow` compare the whole message, where a text would only have to
  // occur in it.
  expect(() => buildSettings()).toThrow(new Error(`Missing in ${process.env.BUILD_SETTINGS}: ${missing}`))
})

// `storeListingUrl` ends in "/" as well but is on the list of those that may, so the message
// leaves it out.
test.each([
  ['a branch that nothing is published for', {BuildConfig: {...BuildConfig, BRANCH_NAME: 'main'}}, 'BRANCH_NAME'],
  [
    'addresses that the app would extend by a second "/"',
    {
      remoteAssetsUrl: 'https://files.example.com/',
      webHosts: {...complete.webHosts, oaDomain: 'https://oa.example.com/'},
      storeListingUrl: 'https://store.example.com/app/',
    },
    'may not end in "/": remoteAssetsUrl, webHosts.oaDomain',
  ],
])('it ends with %s, which phones would find nothing by', (_, some, message) => {
  given('BUILD_SETTINGS', JSON.stringify({...complete, ...some}))
  expect(() => buildSettings()).toThrow(message)
})

test('addresses with "http:" are named where tokens, people\'s data or new apps go', () => {
  const safe = JSON.parse(JSON.stringify(complete).replaceAll('http:', 'https:'))
  // The address of test bundles isn't among the trusted ones, so its "http:" goes unnamed.
  expect(readableByOthers({...safe, testBundleStoreUrl: 'http://files.example.com'})).toEqual([])

  const webHosts = {...safe.webHosts, hrsDomain: 'HTTP://hrs.example.com'}
  const mediaSites = {bi: ['https://bi.example.com', 'http://bi.example.com'], tool: ''}
  const some = {...safe, bundleStoreUrl: 'http://files.example.com', webHosts, mediaSites}
  // Capitals don't hide an address, and one in a list is named by its index, here 1 for the
  // second.
  expect(readableByOthers(some)).toEqual(['bundleStoreUrl', 'webHosts.hrsDomain', 'mediaSites.bi.1'])
  const pageOrigins = ['http://pages.example.com']
  // With page origins of its own, the media sites are no longer looked at.
  expect(readableByOthers({...some, pageOrigins})).toEqual(['bundleStoreUrl', 'webHosts.hrsDomain', 'pageOrigins.0'])
})

test.each([
  ['none', ''],
  ['another kind of key', otherKind],
])('it ends without the private key: %s', (_, text) => {
  given('BUILD_SETTINGS', JSON.stringify(complete))
  // An empty value also covers a key that the machine's own environment may name.
  if (text) given('SIGNING_KEY', text)
  else vi.stubEnv('SIGNING_KEY', '')
  expect(() => buildSettings()).toThrow('SIGNING_KEY')
})

test('a file without "apiUrl" is laid over the stand-ins', () => {
  given('BUILD_SETTINGS', JSON.stringify({BuildConfig: {ENV: 'PROD'}, linkScheme: 'other'}))
  // `BuildConfig` is merged member by member, so naming ENV alone keeps the others.
  expect(buildSettings()).toMatchObject({...complete, BuildConfig: {...BuildConfig, ENV: 'PROD'}, linkScheme: 'other'})
})
