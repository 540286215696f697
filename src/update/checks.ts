import {pagesOverHome, topPage} from '@tamo/core/navigation'
import {statusOf} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {EnvironmentConfig} from '@tamo/core/settings'
import {QUIET_RESTART_KEY} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {type ApkUpdate, reasonOf, updateApi, versionText} from '@tamo/remote/update-api'
import {apkUpdateBridge, hotUpdateBridge} from '@tamo/remote/updater'
import {
  checkAllRemoteUpdate,
  clearVersionCache,
  matchesGray,
  newcomers,
  type RemoteUpdateResult,
  updateAllRemoteApp,
  upToDate,
} from '@tamo/remote/versions'
import {showStandingToast, showToast} from '@tamo/theme/floating'
import {hasOfferedPackage, startDownload, watchDownload} from './packageDownload'
import {afterDownloads, packageUpdate} from './rules'
import {hide, offerRestart, useUpdateStore} from './store'

/** What the chain says about the native package, and whether the person is left alone altogether. */
export async function packageConfig() {
  const {id = '', org_ids = [], store} = authModel.state.userInfos
  const failures: RemoteUpdateResult[] = []
  // A broken rule must keep nobody from a forced package, and no application from its update.
  const gray = await matchesGray(id, org_ids, store?.id ?? '', 'apk').catch(error => {
    console.error('the gray rule of the package:', error)
    failures.push({name: 'apk', result: `下载失败: ${reasonOf(error)}`})
    return false
  })
  const config = (await updateApi.requestApkConfig(gray))[whichPhone()]
  if (!config) throw new Error('更新配置里没有当前平台')
  return {config, failures, isReviewer: config.silentUserIds?.includes(id) ?? false}
}

const none = {needUpdate: false, isForceUpdate: false}

/** What a check would find. It leaves alone what an earlier one has offered, and a package that is on its way. */
export function foreseeApkUpdate(config: ApkUpdate) {
  const {appVersion} = EnvironmentConfig
  try {
    return appVersion ? packageUpdate(appVersion, config) : none
  } catch (error) {
    console.error('checkApkUpdate error：', error)
    return none
  }
}

export async function checkApkUpdate(config: ApkUpdate) {
  const {appVersion} = EnvironmentConfig
  if (!appVersion) return none
  try {
    const latestVersion = versionText(config.latestVersion)
    const update = packageUpdate(appVersion, config)
    if (whichPhone() === 'android') {
      await apkUpdateBridge.setDownloadApkUrl(config.updateUrl)
      await apkUpdateBridge.cleanInstalledApkIfNeeded(latestVersion)
    }
    useUpdateStore.setState({
      buildVersion: latestVersion,
      isShowCancel: !update.isForceUpdate,
      publish: config.publish ?? 'normal',
    })
    // An offer that was withdrawn would go on under the running version's number.
    if (!update.needUpdate && useUpdateStore.getState().status !== 'BundleRestart') hide()
    // A package that can't be deleted is no reason to miss an update.
    if (whichPhone() === 'android') await hasOfferedPackage().catch(error => console.warn('old package:', error))
    return update
  } catch (error) {
    console.error('checkApkUpdate error：', error)
    return none
  }
}

const show = (status: 'ApkDownload' | 'ApkInstall') => useUpdateStore.setState({isShow: true, status})

export async function showUpdateAlert(mode: string) {
  if (whichPhone() === 'ios') return show('ApkInstall')
  const {publish, isShowCancel} = useUpdateStore.getState()
  if (await hasOfferedPackage()) {
    emit('appDownload', true)
    // Whoever leaves the installer of a forced update comes back to the card.
    if (mode === 'dialog' || !isShowCancel) {
      useUpdateStore.setState({isDownloadComplete: true})
      show('ApkDownload')
    }
    if (mode !== 'dialog') await apkUpdateBridge.installApk()
    return
  }
  if (mode === 'dialog' || publish === 'normal' || !isShowCancel) {
    if (!(await apkUpdateBridge.getDownloadStatus())) return show('ApkInstall')
    watchDownload()
    return show('ApkDownload')
  }
  if (publish === 'silent') await startDownload()
}

/** Whether a quiet check may restart the app now. While servers disagree on the versions, each start finds news. */
async function takeQuietRestart() {
  const last = Number(await keyValueStore.getItem(QUIET_RESTART_KEY))
  // Either way: the phone's clock may have been put back since.
  if (Math.abs(Date.now() - last) < 600_000) return false
  await keyValueStore.setItem(QUIET_RESTART_KEY, String(Date.now()))
  return true
}

/** Then nothing would end a series of restarts. */
const notNoted = (error: unknown) => console.warn('no restart, since it could not be noted:', error)

type BundleCheck = {
  failures?: RemoteUpdateResult[]
  isPackageOffered?: boolean
  offer?: () => void
  /** The page on which the person has asked for the check. */
  askedOn?: string
}

export async function checkBundleUpdate(
  mode: string,
  {failures = [], isPackageOffered = false, offer = offerRestart, askedOn}: BundleCheck = {},
) {
  const results = [...(await updateAllRemoteApp()), ...failures]
  const published = await updateApi.requestBundleConfig().catch(error => {
    // Object storage answers 403 for a missing file, too.
    if ([403, 404].includes(statusOf(error) ?? 0)) return {}
    const without = afterDownloads(results, {}, mode)
    // A failed download is the graver news.
    if (without.act === 'tell' && without.text !== upToDate) return {}
    // The next check will find no news, so this is the only chance to offer the restart.
    if (without.act === 'offer restart') offer()
    throw error
  })
  const config = {...published}
  for (const name of newcomers) delete config[name]
  const outcome = afterDownloads(results, config, mode)
  if (outcome.act === 'tell') {
    const {isShow, status} = useUpdateStore.getState()
    // What an earlier check has fetched runs only after the restart, which was put off.
    if (outcome.text === upToDate && status === 'BundleRestart') offer()
    // "No news" would contradict the new native package, also once its card has been dismissed.
    else if (outcome.text !== upToDate || !(isPackageOffered || isShow)) showToast(outcome.text)
  }
  if (outcome.act === 'offer restart') offer()
  if (outcome.act !== 'restart') return
  // Nobody loses what they are writing on a page that they have opened since they asked, or without asking.
  if (pagesOverHome() > 0 && (mode === 'noDialog' || topPage() !== askedOn)) offerRestart()
  else if (mode === 'noDialog' && !(await takeQuietRestart().catch(notNoted))) offer()
  else hotUpdateBridge.restartApp()
}

/** The first two arguments are those of older callers. */
export async function checkUpdate(_first: boolean, _second: boolean, mode: string) {
  const isAsked = mode !== 'noDialog'
  const askedOn = topPage()
  // A card that has opened meanwhile has the floor.
  const endToast = isAsked ? showStandingToast('正在检查更新...', () => !useUpdateStore.getState().isShow) : () => {}
  try {
    // Whoever asks by hand wants to know about now, not about five minutes ago.
    if (isAsked) clearVersionCache()
    const {config, isReviewer, failures} = await packageConfig()
    if (isReviewer) {
      console.log('审核用户，直接跳过更新')
      if (isAsked) showToast(upToDate)
      return false
    }
    const {needUpdate} = await checkApkUpdate(config)
    if (needUpdate) {
      await showUpdateAlert(mode)
      if (config.skipBundleUpdate) return
    }
    await checkBundleUpdate(mode, {failures, isPackageOffered: needUpdate, askedOn})
  } catch (error) {
    console.error('检查原生更新失败:', error)
    showToast(reasonOf(error))
  } finally {
    endToast()
  }
}

export async function isUpdatePending() {
  const {config, isReviewer} = await packageConfig()
  if (isReviewer) return false
  if (foreseeApkUpdate(config).needUpdate) return true
  return checkAllRemoteUpdate()
}
