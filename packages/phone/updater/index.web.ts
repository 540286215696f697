import {parseTar} from 'nanotar'
import {publicKey} from '../containers/publicKey'
import {checkedScript} from '../containers/signature'
import {documents, isSegment} from '../files/index.web'
import {restartApp} from '../restart/index.web'
import {bundles, installed, tidy} from './installed.web'
import type {HotUpdateModule} from './types'

export {UpdateModule} from './package.web'

async function fetchArchive(address: string) {
  // One that never ends would hold up every later download of the application.
  const reply = await fetch(address, {signal: AbortSignal.timeout(60_000)}).catch(() => undefined)
  if (reply && !reply.ok) throw new Error(`服务器没有这个更新包 (${reply.status})`)
  // The browser has undone the Brotli on the way.
  const archive = await reply?.arrayBuffer().catch(() => undefined)
  if (!archive) throw new Error('网络中断，更新包没有下载完')
  return archive
}

function unpack(archive: ArrayBuffer) {
  const end = new Uint8Array(archive).subarray(-1024)
  if (end.length < 1024 || end.some(Boolean)) throw new Error('更新包不完整')
  const files = parseTar(archive).filter(({type}) => type === 'file')
  const stray = files.find(({name}) => !isSegment(name))
  if (stray) throw new Error(`更新包含有不允许的文件名：${stray.name}`)
  return files.map(({name, data = new Uint8Array()}) => ({name, data: data as Uint8Array<ArrayBuffer>}))
}

async function downloadRemote(address: string, app: string) {
  const [version, name] = new URL(address).pathname.split('/').slice(-2)
  if (![version, name, app].every(isSegment)) throw new Error('更新包的地址不正确')
  const files = unpack(await fetchArchive(address))
  await Promise.all(files.map(file => checkedScript(file.data, publicKey)))

  await tidy()
  const folder = `${bundles}${app}/${version}-${Date.now()}/`
  await Promise.all(files.map(file => documents.write(folder + file.name, file.data)))
  installed.switchTo(app, version, folder)
  return '下载成功'
}

const nothing = async () => undefined

export const NativeHotUpdate: HotUpdateModule = {
  downloadRemote,
  getInstalledRemoteVersion: async app => installed.version(app),
  holdRemote: async app => installed.hold(app),
  getCurrentVersion: async () => installed.version('host-app-tamo') || '1',
  restartApp,
  runDownload: nothing,
  installApk: nothing,
  hasUpdate: nothing,
  checkRemoteVersion: nothing,
  downloadRouter: nothing,
}
