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

async function download() {
  const reply = await fetch(address)
  const size = Number(reply.headers.get('content-length'))
  const reader = reply.body?.getReader()
  if (!reply.ok || !reader || !size) throw new Error(`no package at ${address}`)
  let received = 0
  for (;;) {
    const {done, value} = await reader.read()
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
