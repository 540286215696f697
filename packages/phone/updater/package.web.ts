import {Alert} from 'react-native'
import {emit} from '../events'
import {phoneRecord} from '../simulator/index.web'
import type {PackageUpdateModule} from './types'

/** Size of the package that lies ready, in megabytes; 0: none. */
const downloaded = phoneRecord('package', 0)

let address = ''
let running = false

const megabytes = (bytes: number) => Math.round((bytes / (1 << 20)) * 10) / 10
const pause = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds))

/** A download that hangs has to end, or no other could begin. */
function inTime<T>(step: Promise<T>, connection: AbortController) {
  const timer = setTimeout(() => connection.abort(), 15_000)
  return step.finally(() => clearTimeout(timer))
}

async function download() {
  const connection = new AbortController()
  const reply = await inTime(fetch(address, {signal: connection.signal}), connection)
  const size = Number(reply.headers.get('content-length'))
  const reader = reply.body?.getReader()
  // A hotspot answers with its own page.
  const isPage = reply.headers.get('content-type')?.startsWith('text/')
  if (!reply.ok || !reader || !size || isPage) throw new Error(`no package at ${address}`)
  let received = 0
  for (;;) {
    const {done, value} = await inTime(reader.read(), connection)
    if (done) break
    received += value.length
    // As slow as a phone network, so that the progress can be watched.
    await pause(value.length / 4000)
    const progress = Math.min(99, Math.floor((received / size) * 100))
    emit('downloadProgress', {progress, totalSize: megabytes(size)})
  }
  downloaded.set(megabytes(size))
  emit('downloadProgress', {progress: 100, totalSize: megabytes(size)})
}

export const UpdateModule: PackageUpdateModule = {
  async setDownloadApkUrl(wanted) {
    address = wanted
  },
  async downloadApk() {
    running = true
    download()
      .catch(error => console.warn('the package download broke off', error))
      .finally(() => {
        running = false
      })
  },
  getDownloadStatus: async () => running,
  checkLocalApk: async () => downloaded.get() > 0,
  async installApk() {
    Alert.alert('系统安装程序', `安装包已就绪（${downloaded.get()} MB）。模拟手机不会真正安装。`)
  },
  clearApk: async () => downloaded.set(0),
  getLocalApkSizeInMB: async () => downloaded.get(),
}
