import {readFileSync} from 'node:fs'
import {publicKey} from './signing.mjs'

/** A group such as BuildConfig keeps the members that the file leaves out. */
function laidOver(settings, file) {
  const groups = Object.entries(file).map(([name, value]) =>
    value?.constructor === Object ? [name, {...settings[name], ...value}] : [name, value],
  )
  return {...settings, ...Object.fromEntries(groups)}
}

/**
 * Settings of a build. Without a file of its own (BUILD_SETTINGS=path.json) a build talks to the stand-in services.
 * Archives for phones and for the browser lie apart there, because their names tell only Android from iOS.
 */
export function buildSettings({services = 'http://localhost:8090', bundles = 'browser'} = {}) {
  const settings = {
    BuildConfig: {
      ENV: 'TEST',
      BRANCH_NAME: 'prod',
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
    webBackEndUrls: {prod: services},
    logServiceUrls: {prod: services},
    timeoutReportUrl: '',
    screenshotPolicyUrl: services,
    reviewTel: '13800000000',
    linkScheme: 'tamo',
    traceCode: {
      pageUrl: 'https://trace.example.com/trace',
      key: '0123456789abcdef0123456789abcdef',
      iv: 'abcdef0123456789',
    },
    pushKeys: {
      TEST: {
        android: {appKey: '100000001', appSecret: '00000000000000000000000000000001'},
        ios: {appKey: '100000002', appSecret: '00000000000000000000000000000002'},
      },
    },
    webFrontEndUrl: `${services}/`,
    oneTapKeys: {TEST: {android: 'stand-in-one-tap-key', ios: 'stand-in-one-tap-key'}},
    agreementUrl: services,
    scriptPublicKey: publicKey(),
    sampleRoutes: [
      'RemoteAppErp.DepartDocument',
      'RemoteAppErp.StoreOrder',
      'RemoteAppErp.OrderLine',
      'RemoteAppErp.WaitingWork',
      'RemoteAppErp.BrokenPage',
      'RemoteAppBase.Kit',
      'RemoteAppBase.KitText',
      'RemoteAppBase.KitButtons',
      'RemoteAppBase.KitInputs',
      'RemoteAppBase.KitNumbers',
      'RemoteAppBase.KitFields',
      'RemoteAppBase.KitSortTabs',
      'RemoteAppBase.KitAlerts',
      'RemoteAppBase.KitSheets',
      'RemoteAppBase.KitLists',
      'RemoteAppBase.KitSearchLists',
      'RemoteAppBase.KitLayout',
      'RemoteAppBase.KitPage',
      'RemoteAppBase.KitTabs',
      'RemoteAppBase.KitFiles',
      'RemoteAppBase.KitTabViews',
      'RemoteAppBase.KitAnchors',
      'RemoteAppBase.KitDragging',
      'RemoteAppBase.KitApplications',
      'RemoteAppBase.KitStores',
      'RemoteAppBase.KitPageSelectors',
      'RemoteAppBase.KitChoices',
      'RemoteAppBase.KitDepartments',
      'RemoteAppBase.KitLineFields',
      'RemoteAppBase.KitOrganizations',
      'RemoteAppBase.KitFormCollection',
      'RemoteAppBase.KitFloating',
      'RemoteAppBase.KitChecks',
      'RemoteAppBase.KitDropdowns',
      'RemoteAppBase.KitSelectors',
      'RemoteAppBase.KitWheels',
      'RemoteAppBase.KitFilter',
      'RemoteAppBase.KitFilterOptions',
      'RemoteAppBase.KitSlider',
      'RemoteAppBase.KitCards',
      'RemoteAppBase.KitFigures',
      'RemoteAppBase.KitNavigation',
      'RemoteAppBase.KitPick',
      'RemoteAppBase.KitTable',
      'RemoteAppBase.KitUploadSheets',
      'RemoteAppBase.KitScan',
      'RemoteAppBase.KitScale',
      'RemoteAppBase.KitPrint',
      'RemoteAppBase.KitSign',
      'RemoteAppBase.KitSignDemo',
      'RemoteAppXyz.Missing',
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
    boardHosts: {test: services},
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
  const file = process.env.BUILD_SETTINGS
  return file ? laidOver(settings, JSON.parse(readFileSync(file, 'utf8'))) : settings
}
