import {containers, sampleScreensOf} from './containers.mjs'
import {isForRealServices, ownSettings} from './ownSettings.mjs'
import {publicKey} from './signing.mjs'

const isGroup = value => value?.constructor === Object

/** Phones look for everything below its name, and nothing is published for another. */
const branch = 'prod'

/** Read by environment or release branch. */
const tables = ['webBackEndUrls', 'logServiceUrls', 'pushKeys', 'oneTapKeys', 'boardHosts']

/** Two environments of developers have no keys of the one or the other service. */
const unless = (keyless, table) => (keyless ? {} : table)

/** A group such as BuildConfig keeps the members that the file leaves out. */
function laidOver(settings, file) {
  const groups = Object.entries(file).map(([name, value]) =>
    isGroup(value) ? [name, {...settings[name], ...value}] : [name, value],
  )
  return {...settings, ...Object.fromEntries(groups)}
}

/**
 * What a build needs, with the values of the stand-in services. Archives for phones and for the browser lie apart
 * there, because their names tell only Android from iOS.
 */
export function standIns({services = 'http://localhost:8090', bundles = 'browser', ENV = 'TEST'}) {
  return {
    BuildConfig: {
      ENV,
      BRANCH_NAME: branch,
      BASE_URL: services,
      isMock: '',
      VERSION_NAME: '3.2.0',
      VERSION_NAME_ANDROID: '3.2.0',
      VERSION_CODE: '320',
      VERSION_CODE_ANDROID: '320',
      CLIENT_SECRET: 'stand-in-client-secret',
      FEISHU_APP_ID: 'cli_stand_in',
      WECHAT_APP_ID: 'wx_stand_in',
      WECHAT_UNIVERSAL_LINK: 'https://app.example.com/wechat/',
    },
    apiUrl: services,
    legacyHosts: {
      first: `${services}/legacy-4754`,
      second: `${services}/legacy-66666`,
      shared: `${services}/legacy`,
    },
    bundleStoreUrl: services,
    testBundleStoreUrl: `${services}/bundles/${bundles}`,
    storeListingUrl: `${services}/store-listing`,
    remoteAssetsUrl: services,
    appleMapsUrl: `${services}/apple-maps`,
    mediaSites: {bi: [`${services}/`], tool: services},
    mapDownloadUrls: {
      amap: {android: `${services}/downloads/amap`, ios: `${services}/app-store/amap`},
      baidu: {android: `${services}/downloads/baidu`, ios: `${services}/app-store/baidu`},
    },
    webBackEndUrls: {[branch]: services},
    logServiceUrls: {[branch]: services},
    timeoutReportUrl: '',
    screenshotPolicyUrl: services,
    debuggingServers: {production: '', other: 'debugging.example.com'},
    reviewTel: '13800000000',
    linkScheme: 'tamo',
    traceCode: {
      pageUrl: 'https://trace.example.com/trace',
      key: '0123456789abcdef0123456789abcdef',
      iv: 'abcdef0123456789',
    },
    pushKeys: unless(ENV === 'DEVELOP', {
      [ENV]: {
        android: {appKey: '100000001', appSecret: '00000000000000000000000000000001'},
        ios: {appKey: '100000002', appSecret: '00000000000000000000000000000002'},
      },
    }),
    webFrontEndUrl: `${services}/`,
    oneTapKeys: unless(ENV === 'DEV', {[ENV]: {android: 'stand-in-one-tap-key', ios: 'stand-in-one-tap-key'}}),
    agreementUrl: services,
    sampleRoutes: [
      ...containers.flatMap(container => sampleScreensOf(container).map(screen => `${container}.${screen}`)),
      // In no menu, but a to-do and a notice open them.
      'RemoteAppFsms.DayCheckDetails',
      'RemoteAppSds.BuildTaskAdd',
    ],
    imUrl: `${services}/im`,
    oaUrl: services,
    imAssignmentUrl: `${services}/im-assignment`,
    imGrayUrl: services,
    help: {
      feedbackUrl: `${services}/help/feedback`,
      weComCorpId: 'ww_stand_in',
      weComUrl: 'https://wecom.example.com/customer-service',
      chatUrl: `${services}/help/chat?web_plugin_id=1001`,
      chatKey: '00112233445566778899aabbccddeeff',
    },
    objectStorageDomain: 'storage.example.com',
    objectStorageDetours: {'oss-cn-hangzhou.storage.example.com': `${services}/object-storage`},
    boardHosts: {[ENV.toLowerCase()]: services, ...(ENV === 'PROD' && {'prod-gray': services})},
    webHosts: {
      domin: services,
      fsmsDomain: services,
      hrsDomain: services,
      kmsDomain: services,
      memDomain: services,
      smsDomain: services,
      oaDomain: services,
    },
  }
}

/** Paths of what the file doesn't name. Empty counts as given: a table may be, a group that all builds read may not. */
function missingIn(given, needed, path = []) {
  if (!isGroup(needed) || !Object.keys(needed).length) return (given ?? null) === null ? [path.join('.')] : []
  if (tables.includes(path[0]) && given && !Object.keys(given).length) return []
  return Object.entries(needed).flatMap(([name, value]) => missingIn(given?.[name], value, [...path, name]))
}

/** Hosts that get tokens or what people enter, or tell where a new app is fetched; the rest only hands out files. */
const trusted = [
  'apiUrl',
  'bundleStoreUrl',
  'legacyHosts',
  'webBackEndUrls',
  'logServiceUrls',
  'timeoutReportUrl',
  'imUrl',
  'oaUrl',
  'imAssignmentUrl',
  'help',
  'objectStorageDetours',
  'webFrontEndUrl',
  'boardHosts',
  'webHosts',
]

const placesOf = (kind, value, path) =>
  typeof value === 'object' && value
    ? Object.entries(value).flatMap(([name, part]) => placesOf(kind, part, `${path}.${name}`))
    : kind.test(value)
      ? [path]
      : []

/** Names the settings by which anybody in the same Wi-Fi could read along, or answer in their place. */
export const readableByOthers = settings =>
  // Without a list of their own, the pages of those sites are trusted, too.
  [...trusted, settings.pageOrigins ? 'pageOrigins' : 'mediaSites'].flatMap(name =>
    placesOf(/^\s*http:/i, settings[name], name),
  )

/** Addresses that the app opens as they are, or joins with care. */
const mayEndInSlash = [
  'BuildConfig',
  'storeListingUrl',
  'mediaSites',
  'mapDownloadUrls',
  'timeoutReportUrl',
  'traceCode',
  'webFrontEndUrl',
  'help',
  'pageOrigins',
]

/** What would build without a word, and leave phones without applications or pictures. */
function refuseFaults(file) {
  const path = process.env.BUILD_SETTINGS
  const {BRANCH_NAME = branch} = file.BuildConfig ?? {}
  if (BRANCH_NAME !== branch) {
    throw new Error(`BuildConfig.BRANCH_NAME in ${path} has to be "${branch}": under another, phones find nothing.`)
  }
  const names = Object.keys(file).filter(name => !mayEndInSlash.includes(name))
  const places = names.flatMap(name => placesOf(/^\s*https?:.*\/\s*$/i, file[name], name))
  if (places.length) throw new Error(`Addresses in ${path} may not end in "/": ${places.join(', ')}`)
}

function forRealServices(file) {
  const {sampleRoutes, objectStorageDetours, ...needed} = standIns({ENV: String(file.BuildConfig?.ENV ?? '<ENV>')})
  const missing = missingIn(file, needed)
  if (missing.length) throw new Error(`Missing in ${process.env.BUILD_SETTINGS}: ${missing.join(', ')}`)
  return {sampleRoutes: [], objectStorageDetours: {}, ...file, scriptPublicKey: publicKey()}
}

/**
 * Settings of a build. Without a file of its own (BUILD_SETTINGS=path.json) it talks to the stand-in services, and a
 * file that names no `apiUrl` is laid over theirs. Every shipped script holds them, so no private key belongs here.
 */
export function buildSettings(options = {}) {
  const file = ownSettings()
  refuseFaults(file)
  if (isForRealServices()) return forRealServices(file)
  return laidOver({...standIns(options), scriptPublicKey: publicKey()}, file)
}
