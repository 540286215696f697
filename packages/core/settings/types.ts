import type {PhoneKind} from '@tamo/phone/device'

export type BuildConfig = Readonly<
  Record<
    | 'ENV'
    | 'BRANCH_NAME'
    | 'VERSION_NAME'
    | 'VERSION_NAME_ANDROID'
    | 'VERSION_CODE'
    | 'VERSION_CODE_ANDROID'
    | 'CLIENT_SECRET'
    | 'FEISHU_APP_ID'
    | 'WECHAT_APP_ID'
    | 'WECHAT_UNIVERSAL_LINK'
    | 'BASE_URL'
    | 'isMock',
    string
  >
>

type PushKey = {appKey: string; appSecret: string}

/** What a build is given: addresses, keys and secrets, none of them written in the program. */
export type Settings = Readonly<{
  BuildConfig: BuildConfig
  /** Back-end services of the environment. */
  apiUrl: string
  legacyHosts: {first: string; second: string; shared: string}
  /** Production bundle store; update files, native packages and remote menus always come from it. */
  bundleStoreUrl: string
  testBundleStoreUrl: string
  storeListingUrl: string
  remoteAssetsUrl: string
  appleMapsUrl: string
  /** Sites on whose pages a long press saves a picture; on the tool site it downloads PDFs, too. */
  mediaSites: {bi: string[]; tool: string}
  /** Where a map app that is not installed can be had. */
  mapDownloadUrls: Record<'amap' | 'baidu', Record<PhoneKind, string>>
  /** By release branch. */
  webBackEndUrls: Record<string, string>
  logServiceUrls: Record<string, string>
  /** Chat webhook for time-out reports of test builds; empty: no reports. */
  timeoutReportUrl: string
  /** Host of the files that say who may take screenshots, and where. */
  screenshotPolicyUrl: string
  /** Servers of remote debugging, for production and for every other environment; empty: no debugging. */
  debuggingServers: {production: string; other: string}
  reviewTel: string
  linkScheme: string
  traceCode: {pageUrl: string; key: string; iv: string}
  /** By environment, then phone. */
  pushKeys: Record<string, Partial<Record<PhoneKind, PushKey>>>
  /** The chain's web front end, for the native map. */
  webFrontEndUrl: string
  oneTapKeys: Record<string, Partial<Record<PhoneKind, string>>>
  /** Host of the user agreement and the privacy policy. */
  agreementUrl: string
  /** Public key (PEM) that downloaded scripts are checked with; empty: archives only over https or from this machine. */
  scriptPublicKey: string
  /** Routes of sample applications that a development build registers besides the catalogue's. */
  sampleRoutes: string[]
  /** The chat service. */
  imUrl: string
  /** The office service, which knows the phone numbers of an approval's people. */
  oaUrl: string
  /** The service that gives a person a chat with the customer service. */
  imAssignmentUrl: string
  /** Where the help page leads. `chatUrl` ends in its query; `chatKey` signs who opens it. */
  help: {feedbackUrl: string; weComCorpId: string; weComUrl: string; chatUrl: string; chatKey: string}
  /** Bucket of the file that says who may use that chat in production. */
  imGrayUrl: string
  /** Follows bucket and region in the addresses of the chat's files. */
  objectStorageDomain: string
  /** Hosts of object storage that are reached elsewhere: at this address, followed by bucket and key. */
  objectStorageDetours?: Record<string, string>
  /** Host of the group's board by environment in lower case; "prod-gray" is the one for gray users of production. */
  boardHosts: Record<string, string>
  /** Hosts of the chain's web pages. */
  webHosts: Record<string, string>
  /** Origins whose pages learn who is signed in and may use the phone; absent: those of the pages named here. */
  pageOrigins?: string[]
}>
