import {emit, on} from '@tamo/phone/events'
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
    if (watching && (!running || Date.now() - lastSign > patience)) {
      stopWatching()
      useUpdateStore.setState({isDownloadStuck: true})
    }
  }, 3000)
}

function stopWatching() {
  clearInterval(watching)
  watching = undefined
}

/** One download at a time, whoever asks for it. */
export async function startDownload() {
  useUpdateStore.setState({isDownloadStuck: false, isDownloadComplete: false})
  if (!(await apkUpdateBridge.getDownloadStatus())) {
    useUpdateStore.setState({downloadProgress: 0})
    await apkUpdateBridge.downloadApk()
  }
  watchDownload()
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
    useUpdateStore.setState({isDownloadComplete: true, downloadProgress: 100, isDownloadStuck: false})
    emit('appDownload', true)
  })
