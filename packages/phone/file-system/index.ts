import BlobUtil from 'react-native-blob-util'
import {whichPhone} from '../device'
import {systemWindows} from '../system-windows'
import {fetchable} from './address'
import type {FileSystem} from './types'

const {fs} = BlobUtil
const android = whichPhone() === 'android'

// The library's "DownloadDir" is a folder of the app's own; the legacy one is the public one.
const directories = {
  cache: 'CacheDir',
  documents: 'DocumentDir',
  downloads: android ? 'LegacyDownloadDir' : 'DocumentDir',
} as const

const SILENCE = 60_000

/** Android's client waits for a file without end, where an iPhone gives up. */
function cancelInSilence(download: ReturnType<typeof BlobUtil.fetch>) {
  let timer: ReturnType<typeof setTimeout>
  function wait() {
    clearTimeout(timer)
    timer = setTimeout(() => download.cancel(), SILENCE)
  }
  wait()
  download.progress(wait)
  return download.finally(() => clearTimeout(timer))
}

export const fileSystem: FileSystem = {
  directory: name => fs.dirs[directories[name]],
  exists: path => fs.exists(path),
  remove: path => fs.unlink(path),
  async copy(from, to) {
    await fs.cp(from, to)
  },
  readBase64: path => fs.readFile(path, 'base64'),
  async writeBase64(path, content) {
    await fs.writeFile(path, content, 'base64')
  },
  async fetchInto(address, path, notice) {
    const managed = android && notice
    const addAndroidDownloads = {useDownloadManager: true, notification: true, path, ...notice}
    const download = BlobUtil.config(managed ? {path, addAndroidDownloads} : {path}).fetch('GET', fetchable(address))
    const reply = await (android && !managed ? cancelInSilence(download) : download)
    // The download manager tells no status: it fails by itself on an error page.
    return {status: managed ? 200 : reply.info().status, path: reply.path()}
  },
  preview: path => systemWindows.open(() => BlobUtil.ios.openDocument(path), 'unknown'),
}
