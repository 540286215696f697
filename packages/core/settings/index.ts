/*
 * Derives, once at load, the download addresses, version and file paths from the settings, the
 * phone kind and the build's environment and branch.
 */
import {whichPhone} from '@tamo/phone/device'
import {documentsDirectory} from '@tamo/phone/files'
import type {Settings} from './types'

export type {Settings} from './types'

/**
 * Only declares the type: the value must exist before this module loads, or reading it throws.
 */
declare const __SETTINGS__: Settings

export const settings = __SETTINGS__

export const BuildConfig = settings.BuildConfig

const {ENV, BRANCH_NAME} = BuildConfig
const ios = whichPhone() === 'ios'
const packages = `${settings.bundleStoreUrl}/apk/${BRANCH_NAME}`
const dirPath = `${documentsDirectory}/${ENV}`

/**
 * Android takes the APK in every environment: branch "test" gives ".../apk/test/tamo-test.apk". An
 * iPhone goes to the store listing in PROD, else to the branch's manifest.
 */
function downloadUrl() {
  if (!ios) return `${packages}/tamo-${BRANCH_NAME}.apk`
  if (ENV === 'PROD') return settings.storeListingUrl
  return `itms-services://?action=download-manifest&url=${packages}/manifest.plist`
}

/**
 * A branch without an entry gets an empty `apiPrefix` or `logApiPrefix`, not undefined.
 */
export const EnvironmentConfig = {
  bundlePrefix: ENV === 'PROD' ? settings.bundleStoreUrl : settings.testBundleStoreUrl,
  ossDownloadUrl: downloadUrl(),
  appVersion: ios ? BuildConfig.VERSION_NAME : BuildConfig.VERSION_NAME_ANDROID,
  appCode: ios ? BuildConfig.VERSION_CODE : BuildConfig.VERSION_CODE_ANDROID,
  apiPrefix: settings.webBackEndUrls[BRANCH_NAME] ?? '',
  logApiPrefix: settings.logServiceUrls[BRANCH_NAME] ?? '',
  dirPath,
  downloadDest: `${dirPath}/tamo.apk`,
  versionFilePath: `${dirPath}/version.json`,
  aliCloudPushKey: settings.pushKeys,
}
