import {PACKAGE_VERSION_KEY} from '@tamo/core/storage'
import {emit, on} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {compareVersion} from '@tamo/remote/update-api'
import {apkUpdateBridge} from '@tamo/remote/updater'
import {useUpdateStore} from './store'

const patience = 20_000

let lastSign = 0
let watching: ReturnType<typeof setInterval> | undefined

/** Nothing tells of a download that fails, so it is asked after. */
export function watchDownload() {
  lastSign = Date.now()
  watching ??= setInterval(async () => {
    const running = await apkUpdateBridge.getDownloadStatus().catch(() => false)
    if (watching && (!running || Math.abs(Date.now() - lastSign) > patience)) {
      stopWatching()
      useUpdateStore.setState({isDownloadStuck: true})
    }
  }, 3000)
}

function stopWatching() {
  clearInterval(watching)
  watching = undefined
}

/** The phone doesn't know which version its package is, so that is noted before each download. */
async function isOffered() {
  const noted = await keyValueStore.getItem(PACKAGE_VERSION_KEY)
  return compareVersion(noted ?? '', useUpdateStore.getState().buildVersion) === 0
}

async function dropPackage() {
  await apkUpdateBridge.clearApk()
  useUpdateStore.setState(({status}) => ({
    isDownloadComplete: false,
    downloadProgress: 0,
    status: status === 'ApkDownload' ? 'ApkInstall' : status,
  }))
}

/** Whether the offered version lies ready. The package of another one is deleted. */
export async function hasOfferedPackage() {
  if (!(await apkUpdateBridge.checkLocalApk())) return false
  if (await isOffered()) return true
  await dropPackage()
  return false
}

async function begin() {
  useUpdateStore.setState({isDownloadStuck: false, isDownloadComplete: false})
  if (!(await apkUpdateBridge.getDownloadStatus())) {
    useUpdateStore.setState({downloadProgress: 0})
    // If this download breaks off, an older package must not pass for it.
    if (await apkUpdateBridge.checkLocalApk()) await apkUpdateBridge.clearApk()
    await keyValueStore.setItem(PACKAGE_VERSION_KEY, useUpdateStore.getState().buildVersion)
    await apkUpdateBridge.downloadApk()
  }
  watchDownload()
}

let beginning: Promise<void> | undefined

/** One download at a time, whoever asks for it. */
export function startDownload() {
  beginning ??= begin()
    .catch(error => {
      // A progress bar that never moves would be the end of the card.
      useUpdateStore.setState({isDownloadStuck: true})
      throw error
    })
    .finally(() => {
      beginning = undefined
    })
  return beginning
}

async function finish() {
  // Another version may have been offered while this one was on its way.
  if (!(await isOffered())) return dropPackage()
  useUpdateStore.setState({isDownloadComplete: true, downloadProgress: 100, isDownloadStuck: false})
  emit('appDownload', true)
}

/** Returns the operation that ends the subscription. */
export const setHotUpdateListener = () =>
  on('downloadProgress', ({progress, totalSize}) => {
    if (progress < 100) {
      watchDownload()
      useUpdateStore.setState({downloadProgress: progress, totalSize: `${totalSize} MB`, isDownloadStuck: false})
      return
    }
    stopWatching()
    finish().catch(error => {
      console.error('the downloaded package could not be checked', error)
      useUpdateStore.setState({isDownloadStuck: true})
    })
  })
